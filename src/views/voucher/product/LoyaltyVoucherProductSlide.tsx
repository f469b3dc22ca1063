/*
 * Shows a slider with products for a voucher, from a single fetch, and leads to the full list
 * through "view all".
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ApiResponse } from "~/core/ApiResponse";
import { text } from "~/locale/AppTranslations";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { fetchVoucherProducts } from "~/provider/voucher/VoucherProductSource";
import { EmptyListIcon } from "~/ui/EmptyListIcon";
import { navigator } from "~/ui/navigator/Navigator";
import { ProductSlider } from "~/views/product/slider/ProductSlider";
import { LoyatyVoucherProductListingView } from "./LoyatyVoucherProductListingView";

/** The first of the products for which a voucher can be used. */
export const LoyaltyVoucherProductSlide = observer(function LoyaltyVoucherProductSlide(props: {
  voucher: VoucherLoyalty;
}) {
  const { voucher } = props;
  // The initializer keeps one response for the life of the component, so rendering again doesn't
  // fetch again. Another voucher in the props doesn't replace it either; that takes a new mount.
  const [products] = useState(
    () =>
      new ApiResponse(async () => (await fetchVoucherProducts(voucher, 1))?.products, ["store", "language"]),
  );
  // A failed fetch hides the whole slide, title included, while an empty result still shows it
  // with a notice.
  if (products.status === "error") return null;
  return (
    <ProductSlider
      title={text("apply_products")}
      of={products}
      source="voucher_detail_apply_products"
      onViewAll={() => navigator.pushView(<LoyatyVoucherProductListingView voucher={voucher} />)}
      empty={<EmptyListIcon textKey="e_loadmore_empty" />}
    />
  );
});
