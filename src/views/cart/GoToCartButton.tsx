/*
 * Draws a bar with the cart icon, the total price and a button to the cart. Both ways there go
 * through tapCart with "category" as the source, but the button passes an event of its own.
 */
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { ECMIcon } from "./ECMIcon";
import styles from "./GoToCartButton.module.css";
import { tapCart } from "./openCart";

/** The bar under the categories: what the cart costs, and the way there. */
export const GoToCartButton = observer(function GoToCartButton() {
  // The total is read while drawing, inside the observer, so the bar follows the cart without
  // props.
  return (
    <div className={styles.bar}>
      <ECMIcon source="category" />
      <p className={styles.total}>
        {text("e_your_cart")}
        <b>{dong(read(ECMProvider).getTotalPrice())}</b>
      </p>
      <PrimaryButton onPress={() => tapCart("category", ["006", "go_to_cart"])}>
        {text("e_show_your_cart")}
      </PrimaryButton>
    </div>
  );
});
