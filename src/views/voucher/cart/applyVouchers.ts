import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ProductType } from "~/model/product/ECMProduct";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { isOfProgramme } from "~/model/voucher/voucherFacts";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { addToCart } from "~/provider/voucher/addToCart";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { openCart } from "~/views/cart/openCart";
import { canBeDelivered, goWithDelivery } from "./goWithDelivery";

/**
 * Puts vouchers into the cart, in the place of those that it has. False where they don't go with it, or no answer came:
 * the choice can be changed, or tried again. What the back end has against them is told wherever the cart is changed.
 */
export async function applyVouchers(vouchers: VoucherLoyalty[]): Promise<boolean> {
  const fitting = await fitToCart(vouchers);
  if (fitting.length === 0 && vouchers.length > 0) return false;
  return !("failure" in (await putIntoCart(fitting)));
}

/** Adds a voucher to those of the cart, and shows it there. */
export async function useInCart(voucher: VoucherLoyalty): Promise<void> {
  if ((await fitToCart([voucher])).length === 0) return;
  // The cart comes first: what the back end has against the voucher is told over it.
  navigator.popUntil("/home");
  openCart();
  await behindLoading(() => addToCart(voucher));
}

/** Takes a voucher out of the cart. The others stay, whatever there is to say of them. */
export async function takeOffCart(voucher: VoucherLoyalty): Promise<void> {
  await putIntoCart(read(ECMProvider).vouchers.filter(other => other !== voucher));
}

/**
 * The vouchers that can be used for the cart, as far as the phone can tell; none where the choice must change first. The
 * member is told why.
 */
async function fitToCart(vouchers: VoucherLoyalty[]): Promise<VoucherLoyalty[]> {
  const isUsed = vouchers.some(voucher => !isOfProgramme(voucher) && voucher.used >= voucher.limit);
  const hasOffers = read(ECMProvider).cartProducts.some(({ type }) => type === ProductType.pwp);
  if (isUsed || (hasOffers && vouchers.length > 0)) {
    AppSnackBar.showFlushbar(
      text(isUsed ? "vc_used_limit_voucher" : "warning_cart_invalid_with_pwp_product"),
    );
    return [];
  }
  const delivery = vouchers.find(({ vouchersType }) => vouchersType === "Delivery");
  if (!delivery) return vouchers;
  if (!(await canBeDelivered())) return vouchers.filter(voucher => voucher !== delivery);
  return (await goWithDelivery(delivery)) ? vouchers : [];
}

const putIntoCart = (vouchers: VoucherLoyalty[]) =>
  behindLoading(() => read(ECMProvider).chooseVouchers(vouchers));
