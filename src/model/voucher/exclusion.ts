import type { VoucherLoyalty, VouchersType } from "./VoucherLoyalty";

/**
 * What may not be used together: one voucher for the delivery, and either one gift voucher alone or one voucher of the
 * shop with one that Zu! pays for. Of the others there may be any number.
 */
const EXCLUDED: Record<VouchersType, VouchersType[]> = {
  Delivery: ["Delivery"],
  Voucher: ["Voucher", "PMH"],
  PMH: ["Voucher", "PMH", "FunderZuLoyalty"],
  FunderZuLoyalty: ["FunderZuLoyalty", "PMH"],
  Loyalty: [],
};

/** Whether a cart can't have both vouchers. */
export const isExcluded = (one: VoucherLoyalty, other: VoucherLoyalty) =>
  EXCLUDED[one.vouchersType].includes(other.vouchersType);

/** The vouchers with one more, in the place of those that don't go with it. */
export const withVoucher = (vouchers: readonly VoucherLoyalty[], added: VoucherLoyalty) => [
  ...vouchers.filter(other => !isExcluded(added, other)),
  added,
];
