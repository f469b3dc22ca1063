import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { PageSpinner } from "~/ui/Indicator";
import { navigator } from "~/ui/navigator/Navigator";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import { ECMProductCart } from "./ECMProductCart";

/** What is in the cart, the latest first. */
export const CartLines = observer(function CartLines() {
  const cart = read(ECMProvider);
  const { cartProducts, viewStatus } = cart;
  if (cartProducts.length === 0) {
    if (viewStatus === "loading") return <PageSpinner />;
    if (viewStatus === "error") return <SomethingWentWrong onPress={() => cart.viewCartOnlineBaseStore()} />;
    const button = <PrimaryButton onPress={goShopping}>{text("e_add_product")}</PrimaryButton>;
    return <EmptyListUI descriptionKey="e_your_cart_empty" button={button} />;
  }
  return cartProducts
    .toReversed()
    .map(line => <ECMProductCart key={`${line.id}/${line.type}`} line={line} />);
});

function goShopping(): void {
  navigator.popUntil("/home");
  read(NavigationProvider).switchTo(ViewIndex.Category);
}
