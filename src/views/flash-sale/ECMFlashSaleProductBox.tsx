import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { RUNNING } from "~/model/flash-sale/FlashSaleScheme";
import type { FlashSaleSliderEntry } from "~/model/flash-sale/FlashSaleSlider";
import { type ECMProduct, ProductType } from "~/model/product/ECMProduct";
import { openProduct } from "~/views/product/openProduct";
import { sheetPrices } from "~/views/product/prices";
import { ProductCard } from "~/views/product/tile/ProductCard";
import { AppProcessBar } from "./AppProcessBar";

interface Props {
  product: ECMProduct;
  /** The time slot in which it is on sale. */
  entry: FlashSaleSliderEntry;
}

/** A product of a time slot of a flash sale, with how much of it is gone. */
export const ECMFlashSaleProductBox = observer(function ECMFlashSaleProductBox({ product, entry }: Props) {
  const open = () => {
    appAnalytics.logEventOpenProductStall("FlashSale_Promotion_Product_click", product);
    appAnalytics.logFlashSaleV2("1003_015", "View items in flash sale");
    const metadata = { flash_sale_id: entry.flashSaleId };
    void openProduct(product, { source: "home", metadata, scheme: entry });
  };
  // It is on sale, whatever the back end has it as.
  const prices = sheetPrices({ ...product, type: ProductType.flashSale });
  return (
    <ProductCard product={product} source="home" prices={prices} onPress={open}>
      {/* Nothing is sold before it begins. */}
      {entry.type === RUNNING && <AppProcessBar product={product} outOfStockLabel={entry.outOfStockLabel} />}
    </ProductCard>
  );
});
