/*
 * Turns a barcode into a product page. Either finder gives the product, null when there is none to
 * open, or undefined when the answer couldn't be had, and lookUp runs the chosen one. Keep null
 * and undefined apart, as the message depends on it.
 */
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { FlashSaleProvider } from "~/provider/flash-sale/FlashSaleProvider";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { lookUp } from "../navigation/lookUp";
import type { ECMProductDetailProps } from "./detail/ECMProductDetail";

/** Opens the product with a barcode, or the one that a flash sale has at its own price. */
export async function linkToProductDetail(barcode: string, { forFlashSale = false } = {}): Promise<void> {
  const found = await lookUp(() => (forFlashSale ? findOnFlashSale(barcode) : findInShop(barcode)));
  // Undefined falls through both branches, so a failed load isn't reported as a product that
  // doesn't exist.
  if (found) void navigator.push("/ecm-product-detail", found);
  else if (found === null) AppSnackBar.showFlushbar(text("error_products_not_found"));
}

type Found = Pick<ECMProductDetailProps, "product" | "scheme">;

/**
 * Passes null and undefined on as they came, and turns a product with price 0 into null.
 */
async function findInShop(barcode: string): Promise<Found | null | undefined> {
  const product = await ECMRepository.fetchProductDetail(barcode);
  if (!product) return product;
  // What has no price can't be bought.
  return product.price > 0 ? { product } : null;
}

async function findOnFlashSale(barcode: string): Promise<Found | null | undefined> {
  const slider = await read(FlashSaleProvider).flashSaleSlider.get();
  if (!slider) return undefined;
  const { home, promotion, orderOnline } = slider;
  // The order of the three places decides: a match in orderOnline beats one in promotion, which
  // beats one in home.
  const found = [...home, ...promotion, ...orderOnline]
    .flatMap(scheme => {
      // Gives at most one product for each scheme, together with that scheme, so that the page can
      // show the sale it belongs to. The empty array vanishes in flatMap.
      const product = scheme.listProduct.find(product => product.barcode === barcode);
      return product ? { product, scheme } : [];
    })
    // Of several, the last one counts.
    .at(-1);
  // The slider was loaded but lacks the barcode: at(-1) of an empty list is undefined, which here
  // would wrongly mean a failed load.
  return found ?? null;
}
