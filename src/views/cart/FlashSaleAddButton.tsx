import { text } from "~/locale/AppTranslations";
import { type FlashSaleScheme, hasRunOut, RUNNING, startOf } from "~/model/flash-sale/FlashSaleScheme";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { ask } from "~/ui/dialog/ask";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { ECMAddButton } from "./ECMAddButton";

interface Props {
  product: ECMProduct;
  /** The time slot in which the product is on sale. */
  scheme: FlashSaleScheme;
}

/** Puts a product of a flash sale into the cart, as long as its time slot runs. */
export function FlashSaleAddButton({ product, scheme }: Props) {
  return (
    <ECMAddButton
      product={product}
      source="flash_sale"
      label={text("e_flash_sale_add_to_cart")}
      isOffered={() => !tellIfClosed(scheme)}
    />
  );
}

/** Whether nothing can be bought in a time slot: only a running one sells. The shopper is told. */
export function tellIfClosed(scheme: FlashSaleScheme): boolean {
  if (scheme.type === RUNNING) return tellIfOver(scheme);
  AppSnackBar.showFlushbar(`${text("e_flash_sale_status_4")} ${startOf(scheme)}`);
  return true;
}

/** Whether a time slot has run out meanwhile. The shopper is told. */
export function tellIfOver(scheme: FlashSaleScheme): boolean {
  const isOver = hasRunOut(scheme);
  if (isOver) {
    void ask({
      title: text("e_flash_sale_checkout_warning_title"),
      message: text("e_flash_sale_over_message"),
      answers: { understood: text("e_flash_sale_over_btn") },
    });
  }
  return isOver;
}
