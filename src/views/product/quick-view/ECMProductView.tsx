/*
 * Shows one product in a sheet where the shopper sets a quantity and confirms it. The quantity
 * comes from useQuantity, is changed through step and reaches the cart only in confirm. The number
 * is the total that the cart is to hold, not an amount to add.
 */
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { ProductType } from "~/model/product/ECMProduct";
import { eventOf } from "~/model/product/productFacts";
import { BottomSheet } from "~/ui/BottomSheet";
import { useClose } from "~/ui/navigator/entryContext";
import { putIntoCart, sayAdded } from "~/views/cart/changeCart";
import { sheetPrices } from "../prices";
import { QuantityBar } from "../quantity/QuantityBar";
import { useQuantity } from "../quantity/useQuantity";
import { ProductPicture } from "../tile/ProductPicture";
import { ProductPrices } from "../tile/ProductPrices";
import styles from "./ECMProductView.module.css";

interface Props {
  product: ECMProduct;
  /** The screen that it was opened from, as the events name it. */
  source: string;
  /** Whether the product stands in a stall there. */
  fromStall?: boolean;
  /** Whether the product can still be had as it is offered there. */
  isOffered?: () => boolean;
}

/** One product, and how many of it are to be in the cart. */
export const ECMProductView = observer(function ECMProductView(props: Props) {
  const { product, source, fromStall, isOffered } = props;
  const close = useClose();
  const { countInCart, quantity, choose } = useQuantity(product);

  // Logs before it chooses, since the direction is found by comparing with the quantity still
  // shown: from 2 to 3 is a plus, from 2 to 1 a minus.
  const step = (next: number) => {
    const suffix = product.type === ProductType.pwp ? "_pwp" : "";
    const metadata = { ...eventOf(product), main_view: source };
    if (next > quantity)
      appAnalytics.logNewEventSystem("007", `plus_add_to_cart${suffix}`, "quick_view_product", metadata);
    else appAnalytics.logNewEventSystem("008", `minus_from_cart${suffix}`, "quick_view_product", metadata);
    choose(next);
  };
  const confirm = async () => {
    // Asked only when the cart is to get more. With 3 in the cart, going down to 1 still works
    // after the offer has ended. Without isOffered the check passes, as undefined isn't false.
    if (quantity > countInCart && isOffered?.() === false) return;
    const outcome = await putIntoCart(product, quantity, {
      events: fromStall ? ["Promotion_Product_AddToCart"] : [],
    });
    // The sheet stays open after "stopped", with the chosen quantity kept. Any other outcome
    // closes it, but only "done" is logged as added.
    if (outcome === "stopped") return;
    close();
    if (outcome !== "done") return;
    appAnalytics.logNewEventSystem("009", "add_to_shopping_cart", source, eventOf(product));
    // Quantity 0 takes the product out of the cart, so nothing is announced as added, though the
    // event above is still sent.
    if (quantity > 0) sayAdded();
  };

  // Gets both numbers, so that the bar can tell a removal, 0 chosen with some in the cart, from an
  // addition.
  const foot = (
    <QuantityBar
      product={product}
      countInCart={countInCart}
      quantity={quantity}
      onChange={step}
      onConfirm={confirm}
    />
  );
  return (
    <BottomSheet title={product.name} foot={foot}>
      <div className={styles.view}>
        <div className={styles.picture}>
          <ProductPicture product={product} />
        </div>
        <ProductPrices prices={sheetPrices(product)} isInline />
      </div>
    </BottomSheet>
  );
});
