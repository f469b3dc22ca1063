import { sameMember } from "~/core/currentMember";
import { read } from "~/core/read";
import { withVoucher } from "~/model/voucher/exclusion";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { ECMProvider } from "../cart/ECMProvider";

/** Adds a voucher to those of the cart, in the place of those that don't go with it. */
export async function addToCart(voucher: VoucherLoyalty): Promise<void> {
  const isSame = sameMember();
  await seeCart();
  if (!isSame()) return;
  const cart = read(ECMProvider);
  await cart.chooseVouchers(withVoucher(cart.vouchers, voucher));
}

/** What is chosen takes the place of the cart's vouchers: they must be known first. */
export async function seeCart(): Promise<void> {
  const cart = read(ECMProvider);
  if (cart.viewStatus !== "complete") await cart.viewCartOnlineBaseStore();
}
