import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { hasPromotion, percentOff } from "~/model/product/productFacts";
import type { StallItem } from "~/model/stall/StallItem";
import { ECMAddButton } from "~/views/cart/ECMAddButton";
import { openProduct } from "../openProduct";
import { tilePrices } from "../prices";
import { ProductCard } from "./ProductCard";

interface Props {
  product: ECMProduct;
  /** The screen that it stands on, as the events name it. */
  source: string;
  /** The stall whose slider it stands in. */
  stall?: StallItem;
  /** The picture around the products of that stall. */
  stallFrame?: string;
  fromPromotionStall?: boolean;
}

/** A product in a slider. */
export const ECMProductBox = observer(function ECMProductBox(props: Props) {
  const { product, source, stall, stallFrame, fromPromotionStall } = props;
  const open = () => {
    if (stall) appAnalytics.logEventOpenProductStall("Promotion_Product_click", product);
    void openProduct(product, { source, stall, fromPromotionStall });
  };
  const saving = hasPromotion(product)
    ? `-${percentOff(product.promotionPrice ?? 0, product.price)}%`
    : undefined;
  return (
    <ProductCard
      product={product}
      source={source}
      prices={tilePrices(product)}
      saving={saving}
      frame={stallFrame}
      onPress={open}
    >
      <ECMAddButton product={product} source={source} stall={stall} />
    </ProductCard>
  );
});
