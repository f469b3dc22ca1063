import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { FlashSaleProvider } from "~/provider/flash-sale/FlashSaleProvider";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { lookUp } from "../navigation/lookUp";

/** Opens the product with a barcode, or the one that a flash sale has at its own price. */
export async function linkToProductDetail(barcode: string, { forFlashSale = false } = {}): Promise<void> {
  const product = await lookUp(() =>
    forFlashSale ? findOnFlashSale(barcode) : ECMRepository.fetchProductDetail(barcode),
  );
  if (product) void navigator.push("/ecm-product-detail", { product });
  else if (product === null) AppSnackBar.showFlushbar(text("error_products_not_found"));
}

async function findOnFlashSale(barcode: string): Promise<ECMProduct | null | undefined> {
  const slider = await read(FlashSaleProvider).flashSaleSlider.get();
  if (!slider) return undefined;
  const { home, promotion, orderOnline } = slider;
  const found = [...home, ...promotion, ...orderOnline]
    .flatMap(({ listProduct }) => listProduct.find(product => product.barcode === barcode) ?? [])
    // Of several, the last one counts.
    .at(-1);
  return found ?? null;
}
