import { ShoppingCart } from "lucide-react";
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ListStore } from "~/provider/store/ListStore";
import styles from "./ECMIcon.module.css";
import { tapCart } from "./openCart";

// Made once, it isn't drawn again with each count.
const basket = <ShoppingCart size={26} />;

/** Leads to the cart, and tells how many things are in it. The source is the screen that it stands on. */
export const ECMIcon = observer(function ECMIcon({ source }: { source: string }) {
  const count = read(ListStore).enableOrderOnline() ? read(ECMProvider).getCartItems() : 0;
  return (
    <button
      type="button"
      className={styles.icon}
      onClick={() => tapCart(source, ["003", "click_icon_shopping_cart"])}
    >
      <span className="visually-hidden">{text("e_your_cart")}</span>
      {basket}
      {count > 0 && <span className={styles.count}>{count}</span>}
    </button>
  );
});
