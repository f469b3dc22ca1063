import { computed } from "mobx";
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { eventOf } from "~/model/product/productFacts";
import type { StallItem } from "~/model/stall/StallItem";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { AgeProvider } from "~/provider/product/AgeProvider";
import { Stepper } from "~/ui/button/Stepper";
import { showProductView } from "../product/quick-view/showProductView";
import { stepInCart } from "./changeCart";
import styles from "./ECMAddButton.module.css";
import { isDeliveredNow } from "./isDeliveredNow";
import { isGiftAllowed } from "./isGiftAllowed";
import { removeLine } from "./removeLine";

interface Props {
  product: ECMProduct;
  /** The screen that it stands on, as the events name it. */
  source: string;
  stall?: StallItem;
  /** Whether the product is an offer for who buys something else. */
  isPwp?: boolean;
  disabled?: boolean;
  /** Whether it counts a line of the cart, and not what a tile shows. */
  inCart?: boolean;
  /** What it says while there is none in the cart. */
  label?: string;
  /** Whether the product can still be had as it is offered here. Where it can't, it can only be taken out. */
  isOffered?: () => boolean;
}

/** Puts the first one of a product into the cart, then counts how many there are. */
export const ECMAddButton = observer(function ECMAddButton(props: Props) {
  const { product, source, stall, isPwp, disabled, inCart, isOffered } = props;
  const { label = text("e_add_to_cart") } = props;
  // Only the button whose own count changes is drawn again. A line of the cart knows its own.
  const count = inCart
    ? product.count
    : computed(() => read(ECMProvider).availableInShoppingList(product)).get();
  if (!inCart && read(AgeProvider).mustConfirm(product))
    return <span className={styles.adultsOnly}>{text("e_warning_beer_wine_btn")}</span>;

  const eventOfPage = stall
    ? "Landing_Product_btnAdd_Click"
    : source === "flash_sale"
      ? "FlashSale_Landing_Product_btnAdd_Click"
      : undefined;

  const addFirst = () => {
    if (!isDeliveredNow(product) || isOffered?.() === false) return;
    const name = isPwp ? "add_to_cart_pwp" : "add_to_cart";
    appAnalytics.logNewEventSystem("006", name, source, eventOf(product));
    if (read(ECMProvider).checkOutOfStock(product)) return;
    const choose = () => showProductView(product, { fromStall: stall !== undefined, source, isOffered });
    if (isGiftAllowed(product, choose)) choose();
  };
  const logStep = (isMore: boolean) => {
    const suffix = isPwp ? "_pwp" : "";
    if (isMore) appAnalytics.logNewEventSystem("007", `plus_add_to_cart${suffix}`, source, eventOf(product));
    else appAnalytics.logNewEventSystem("008", `minus_from_cart${suffix}`, source, eventOf(product));
  };
  const step = (quantity: number) => {
    if (quantity > 0 && isOffered?.() === false) return;
    const isRefused = quantity > count && !read(ECMProvider).isMoreGranted(product);
    // The page of a flash sale tells nothing of a refused one, nor of the last one that is taken out.
    if (source !== "flash_sale" || (quantity > 0 && !isRefused)) logStep(quantity > count);
    if (isRefused) return;
    if (quantity === 0 && inCart) void removeLine(product);
    else void stepInCart(product, quantity, eventOfPage);
  };

  if (count > 0) return <Stepper value={count} onChange={step} />;
  return (
    <button type="button" className={styles.add} disabled={disabled} onClick={addFirst}>
      {label}
    </button>
  );
});
