import { dong } from "~/locale/format";
import type { VoucherLoyalty, VouchersType } from "../voucher/VoucherLoyalty";
import { isOfProgramme } from "../voucher/voucherFacts";

/** The key under which the back end gives the vouchers of each type, and the one under which it wants them. */
export const voucherLists: Record<VouchersType, { answered: string; sent: string }> = {
  Delivery: { answered: "listVoucherDelivery", sent: "listVoucherDelivery" },
  Voucher: { answered: "listVoucher", sent: "listVoucher" },
  PMH: { answered: "listPmh", sent: "listPmh" },
  FunderZuLoyalty: { answered: "listVoucherZuLoyalty", sent: "listLoyaltyZuVoucher" },
  Loyalty: { answered: "listVoucherLoyalty", sent: "listLoyaltyVoucher" },
};

export const vouchersTypes = Object.keys(voucherLists) as VouchersType[];

/** What a voucher takes off: "-10%" or "-20,000đ". */
export function formatDiscount(voucher: VoucherLoyalty): string {
  const { vouchersType, discount, discountAmount, percent } = voucher;
  if (vouchersType === "Voucher" && percent > 0) return `-${percent}%`;
  return `-${dong(vouchersType === "Delivery" ? discount : discountAmount || discount)}`;
}

/** What names a voucher to the cart's back end. */
export function nameVoucher(voucher: VoucherLoyalty): unknown {
  const { code, id, title, tokenInfo } = voucher;
  return isOfProgramme(voucher) ? { title, token: tokenInfo?.token ?? "" } : code || id;
}
