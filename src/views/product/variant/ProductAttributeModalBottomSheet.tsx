/*
 * Lets the shopper pick a variant, gifts and a quantity in a bottom sheet and puts the result into
 * the cart. The page's ProductProvider and the OptionChoice are shared with the page beneath, so a
 * choice made here changes the product that both show. The quantity is only a wish until confirm
 * passes it to putFromPage. During a flash sale that hasn't begun, the foot of the sheet tells the
 * start instead and nothing can be confirmed.
 */
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import { RUNNING, startOf } from "~/model/flash-sale/FlashSaleScheme";
import { eventOf } from "~/model/product/productFacts";
import type { OptionChoice } from "~/provider/product/OptionChoice";
import type { ProductProvider } from "~/provider/product/ProductProvider";
import { BottomSheet } from "~/ui/BottomSheet";
import { useClose } from "~/ui/navigator/entryContext";
import { tellIfClosed } from "~/views/cart/FlashSaleAddButton";
import { isDeliveredNow } from "~/views/cart/isDeliveredNow";
import type { ECMProductDetailProps } from "../detail/ECMProductDetail";
import { MemberPriceRows } from "../detail/MemberPriceRows";
import { Promotions } from "../detail/Promotions";
import { putFromPage } from "../detail/putFromPage";
import { sheetPrices } from "../prices";
import { QuantityBar } from "../quantity/QuantityBar";
import { useQuantity } from "../quantity/useQuantity";
import { ProductName } from "../tile/ProductName";
import { ProductPicture } from "../tile/ProductPicture";
import { ProductPrices } from "../tile/ProductPrices";
import styles from "./ProductAttributeModalBottomSheet.module.css";
import { ProductAttributes } from "./ProductAttributes";

interface Props {
  /** The page under it, which follows what is chosen here. */
  page: ProductProvider;
  /**
   * Shared by the attributes, the promotions and the quantity bar, which learns from it whether
   * the choice is complete.
   */
  choice: OptionChoice;
  /**
   * The product is left out because the sheet takes it from the page, where it can change while
   * the sheet is open.
   */
  openedFrom: Omit<ECMProductDetailProps, "product">;
}

/** Chooses the variant, the gifts and the quantity in which the page's product goes into the cart. */
export const ProductAttributeModalBottomSheet = observer(function ProductAttributeModalBottomSheet(
  props: Props,
) {
  const { page, choice } = props;
  // Its time slot may begin while it is open.
  const openedFrom = { ...props.openedFrom, ...page.sale };
  // Read from the merged object, where the values of page.sale win over those that the sheet was
  // opened with. Taking them from the props would miss a slot that begins meanwhile.
  const { flashSaleItem, scheme } = openedFrom;
  const close = useClose();
  // The shown product is the one that is priced, counted and put into the cart. The current one
  // only gives the parent, whose variants are offered; without a parent there are no attributes to
  // choose.
  const { currentProduct, shownProduct: product } = page;
  const { parent } = currentProduct;
  const { countInCart, quantity, choose } = useQuantity(product);

  // Logs the direction and not the distance: from 2 to 3 is one plus event, from 3 to 1 a single
  // minus event. The comparison needs the old quantity, which this render still holds.
  const step = (next: number) => {
    if (next > quantity)
      appAnalytics.logNewEventSystem("007", "plus_add_to_cart", "product_detail", eventOf(product));
    else appAnalytics.logNewEventSystem("008", "minus_from_cart", "product_detail", eventOf(product));
    choose(next);
  };
  // The checks run before anything is sent: first delivery, then the time slot, and only then the
  // cart. Each early return leaves the sheet open with the chosen quantity untouched.
  const confirm = async () => {
    if (!isDeliveredNow(product)) return;
    // Only a rise is held up by a closed slot. With 3 in the cart, choosing 4 is checked, while
    // choosing 2 goes through, so the shopper can still take items out.
    if (quantity > countInCart && scheme && tellIfClosed(scheme)) return;
    const outcome = await putFromPage(product, quantity, openedFrom);
    // The shopper may try the same again.
    if (outcome === "stopped" || outcome === "refused") return;
    // Called without a number once the attempt has gone through, to drop the quantity chosen here.
    // The sheet then closes, unless the outcome was "limited" or the product has a gift.
    choose();
    // What else comes with it can still be chosen.
    if (outcome !== "limited" && !product.gift) close();
  };

  // A scheme that isn't running replaces the quantity bar, and with it the only way to confirm.
  // Without a scheme, or with a running one, the bar is shown.
  const foot =
    scheme && scheme.type !== RUNNING ? (
      <p className={styles.later}>
        {text("e_flash_sale_status_4")} {startOf(scheme)}
      </p>
    ) : (
      <QuantityBar
        product={product}
        countInCart={countInCart}
        quantity={quantity}
        onChange={step}
        isChosen={choice.isComplete}
        onConfirm={confirm}
      />
    );
  return (
    <BottomSheet title={text("product_detail_add_to_cart")} foot={foot}>
      <div className={styles.sheet}>
        <div className={styles.head}>
          <div className={styles.picture}>
            <ProductPicture product={product} frame={openedFrom.stall?.frame} />
          </div>
          <div>
            <ProductName isBold>{product.name}</ProductName>
            <ProductPrices prices={sheetPrices(product, flashSaleItem && scheme)} isInline />
          </div>
        </div>
        {parent && <ProductAttributes family={parent} choice={choice} />}
        <MemberPriceRows page={page} openedFrom={openedFrom} />
        <Promotions
          page={page}
          showAddButton
          onChange={shown => (shown ? choice.choose(shown) : choice.clear())}
        />
      </div>
    </BottomSheet>
  );
});
