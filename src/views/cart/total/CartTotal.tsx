import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { formatPrice } from "~/locale/format";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { startCheckout } from "../startCheckout";
import styles from "./CartTotal.module.css";

/** What the cart costs, and the way to the checkout once the back end knows all that is in it. */
export const CartTotal = observer(function CartTotal() {
  const cart = read(ECMProvider);
  return (
    <div className={styles.total}>
      <p>
        {text("e_total")}
        <b>{formatPrice(cart.getTotalPrice())}đ</b>
      </p>
      <PrimaryButton disabled={!cart.isSettled || cart.cartProducts.length === 0} onPress={startCheckout}>
        {text("e_check_out")}
      </PrimaryButton>
    </div>
  );
});
