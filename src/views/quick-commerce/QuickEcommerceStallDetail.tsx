/*
 * Shows one stall of the fast delivery, handed in whole by the caller, on the same QuickDetailPage
 * that a category uses. Its tiles get a press of their own, which logs the tap and then opens the
 * product with the stall attached.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { nameOfStall, type StallItem } from "~/model/stall/StallItem";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { openProduct } from "../product/openProduct";
import { ECMProductTitle } from "../product/tile/ECMProductTitle";
import { QuickDetailPage } from "./QuickDetailPage";

/** The page of a counter of the fast delivery. */
export function QuickEcommerceStallDetail({ stall }: { stall: StallItem }) {
  const { id, name, description, listBanners } = stall;
  const open = (product: ECMProduct) => {
    appAnalytics.logEventOpenProductStall("Landing_Product_click", product);
    // This is the name as the stall holds it, not what nameOfStall makes of it for the title, so
    // the two may differ.
    const metadata = { vendor_id: id, vendor_name: name };
    void openProduct(product, { source: "quick_ecommerce_vendor_page", metadata, stall });
  };
  return (
    <QuickDetailPage
      title={nameOfStall(stall)}
      description={description}
      banners={listBanners.map(({ image }) => image)}
      fetchProducts={page => ECMCategoryRepository.fetchStallQuickEcommerceProductList(id, page)}
    >
      {product => (
        <ECMProductTitle
          product={product}
          source="quick_ecommerce"
          stall={stall}
          onPress={() => open(product)}
        />
      )}
    </QuickDetailPage>
  );
}
