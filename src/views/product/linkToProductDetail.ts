import { openMissingPage } from "../MissingPage";

/** Opens the product with a barcode, or the one that a flash sale has at its own price. */
export async function linkToProductDetail(_barcode: string, _options?: { forFlashSale?: boolean }) {
  openMissingPage("/ecm-product-detail");
}
