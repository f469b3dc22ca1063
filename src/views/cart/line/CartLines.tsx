import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { PageSpinner } from "~/ui/Indicator";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import { ShopButton } from "~/views/navigation/ShopButton";
import styles from "./CartLines.module.css";
import { ECMProductCart } from "./ECMProductCart";

/**
 * What is in the cart, the latest first, and no more than so many where that is said. The phone's own lines stay where
 * the back end's can't be had.
 */
export const CartLines = observer(function CartLines({ most }: { most?: number }) {
  const cart = read(ECMProvider);
  const { cartProducts, viewStatus } = cart;
  const failed = viewStatus === "error" && (
    <SomethingWentWrong onPress={() => cart.viewCartOnlineBaseStore()} />
  );
  if (cartProducts.length === 0) {
    if (viewStatus === "loading") return <PageSpinner />;
    if (failed) return failed;
    return <EmptyListUI image="ui/noitem" titleKey="e_your_cart_empty" button={<ShopButton />} />;
  }
  const shown = cartProducts.toReversed().slice(0, most);
  return (
    <div className={styles.lines}>
      {failed}
      {shown.map(line => (
        <ECMProductCart key={`${line.id}/${line.type}`} line={line} />
      ))}
      <div key={cartProducts.length} className={styles.moved} />
    </div>
  );
});
