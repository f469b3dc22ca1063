import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { FlashSaleProvider } from "~/provider/flash-sale/FlashSaleProvider";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";

/** Opens the product with a barcode, or the one that a flash sale has at its own price. */
export async function linkToProductDetail(barcode: string, { forFlashSale = false } = {}): Promise<void> {
  if (forFlashSale) return linkToFlashSaleProduct(barcode);
  show(await behindLoading(() => ECMRepository.fetchProductDetail(barcode)));
}

async function linkToFlashSaleProduct(barcode: string): Promise<void> {
  const slider = await behindLoading(() => read(FlashSaleProvider).flashSaleSlider.get());
  if (!slider) return;
  const { home, promotion, orderOnline } = slider;
  const found = [...home, ...promotion, ...orderOnline]
    .flatMap(({ listProduct }) => listProduct.find(product => product.barcode === barcode) ?? [])
    // Of several, the last one counts.
    .at(-1);
  show(found);
}

function show(product: ECMProduct | undefined): void {
  if (product) void navigator.push("/ecm-product-detail", { product });
  else AppSnackBar.showFlushbar(text("error_products_not_found"));
}
