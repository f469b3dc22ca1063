import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { SavedVouchers } from "~/provider/voucher/SavedVouchers";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { openSignIn } from "~/ui/openSignIn";
import { lookUpId } from "../navigation/lookUp";

/** Opens a voucher of the shop, from all that there are or from those that the member has saved. */
export async function linkToVoucherDetail(voucherId: string, { myVoucher = false } = {}): Promise<void> {
  if (myVoucher && GlobalConfig.isGuest) {
    return openSignIn(() => linkToVoucherDetail(voucherId, { myVoucher }));
  }
  const voucher = await lookUpId(voucherId, async id => {
    const vouchers = await VoucherRepository.fetchAllVoucher(myVoucher);
    return vouchers && (vouchers.find(voucher => voucher.id === id) ?? null);
  });
  // The lists may have been loaded before the member had it.
  if (voucher?.isSaved) read(SavedVouchers).add(voucher);
  if (voucher) void navigator.push("/voucher_details", { voucher });
  else if (voucher === null) AppSnackBar.showFlushbar(text("e_voucher_not_found"));
}
