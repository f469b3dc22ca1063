import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ProductType } from "~/model/product/ECMProduct";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { isOfProgramme } from "~/model/voucher/voucherFacts";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { openCart } from "~/views/cart/openCart";

/**
 * Puts vouchers into the cart, in the place of those that it has. False where they don't go with it. What the back end
 * has against them is told wherever the cart is changed.
 */
export async function applyVouchers(vouchers: VoucherLoyalty[]): Promise<boolean> {
  const cart = read(ECMProvider);
  const isUsed = vouchers.some(voucher => !isOfProgramme(voucher) && voucher.used >= voucher.limit);
  const hasOffers = cart.cartProducts.some(({ type }) => type === ProductType.pwp);
  if (isUsed) AppSnackBar.showFlushbar(text("vc_used_limit_voucher"));
  else if (hasOffers && vouchers.length > 0)
    AppSnackBar.showFlushbar(text("warning_cart_invalid_with_pwp_product"));
  else {
    await behindLoading(() => cart.chooseVouchers(vouchers));
    return true;
  }
  return false;
}

/** Puts a voucher into the cart alone, and shows it there. */
export async function useInCart(voucher: VoucherLoyalty): Promise<void> {
  if (!(await applyVouchers([voucher]))) return;
  navigator.popUntil("/home");
  openCart();
}
