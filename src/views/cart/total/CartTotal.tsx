import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { startCheckout } from "../startCheckout";
import { TotalAndButton } from "./TotalAndButton";

/** What the cart costs, and the way to the checkout once the back end knows all that is in it. */
export const CartTotal = observer(function CartTotal() {
  const cart = read(ECMProvider);
  return (
    <TotalAndButton label={text("e_total")} total={cart.getTotalPrice()}>
      <PrimaryButton
        disabled={cart.cartProducts.length === 0}
        isWaiting={!cart.isSettled}
        onPress={startCheckout}
      >
        {text("e_check_out")}
      </PrimaryButton>
    </TotalAndButton>
  );
});
