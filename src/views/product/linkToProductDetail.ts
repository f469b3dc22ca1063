import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { FlashSaleProvider } from "~/provider/flash-sale/FlashSaleProvider";
import { hideLoading, showLoading } from "~/ui/dialog/progressDialog";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";

/** Opens the product with a barcode, or the one that a flash sale has at its own price. */
export async function linkToProductDetail(barcode: string, { forFlashSale = false } = {}): Promise<void> {
  if (forFlashSale) return linkToFlashSaleProduct(barcode);
  showLoading();
  show(await read(ECMProvider).fetchProductDetail(barcode).finally(hideLoading));
}

async function linkToFlashSaleProduct(barcode: string): Promise<void> {
  const flashSales = read(FlashSaleProvider);
  const { flashSaleSlider } = flashSales;
  if (!flashSaleSlider.isLoadFinish) {
    showLoading();
    await flashSales.loadFlashSaleSlider().finally(hideLoading);
  }
  if (!flashSaleSlider.data) return;
  const { home, promotion, orderOnline } = flashSaleSlider.data;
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
