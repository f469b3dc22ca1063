/*
 * Opens the variant sheet over a product page, waits for it to close, and then tidies up the page.
 * The sheet and the page meet in one OptionChoice, made anew for each opening.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import { OptionChoice } from "~/provider/product/OptionChoice";
import type { ProductProvider } from "~/provider/product/ProductProvider";
import { navigator } from "~/ui/navigator/Navigator";
import type { ECMProductDetailProps } from "../detail/ECMProductDetail";
import { ProductAttributeModalBottomSheet } from "./ProductAttributeModalBottomSheet";

/** Opens the sheet over a product's page. The page shows what is chosen there until it closes. */
export async function showVariants(
  page: ProductProvider,
  openedFrom: Omit<ECMProductDetailProps, "product">,
): Promise<void> {
  const choice = new OptionChoice(page);
  const sheet = <ProductAttributeModalBottomSheet page={page} choice={choice} openedFrom={openedFrom} />;
  await navigator.open(sheet, { kind: "sheet", label: text("product_detail_add_to_cart") });
  // Has to stay behind the await: run earlier, it would clear the page's variation while the sheet
  // is still open.
  page.setCurrentVariationProduct(undefined);
  appAnalytics.logNewEventSystem("013", "close_product_variation", "product_detail", {});
}
