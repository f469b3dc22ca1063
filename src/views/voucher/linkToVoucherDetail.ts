import { openMissingPage } from "../MissingPage";

/** Opens a voucher of the shop, from all that there are or from those that the member has saved. */
export async function linkToVoucherDetail(_voucherId: string, _options?: { myVoucher?: boolean }) {
  openMissingPage("/voucher-detail");
}
