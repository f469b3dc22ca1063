import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { VoucherUserProvider } from "~/provider/voucher/VoucherUserProvider";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { openSignIn } from "~/ui/openSignIn";
import { openMissingPage } from "../MissingPage";
import { lookUpId } from "../navigation/lookUp";

/** Opens a voucher of the shop, from all that there are or from those that the member has saved. */
export async function linkToVoucherDetail(voucherId: string, { myVoucher = false } = {}): Promise<void> {
  if (myVoucher && GlobalConfig.isGuest) {
    return openSignIn(() => linkToVoucherDetail(voucherId, { myVoucher }));
  }
  const voucher = await lookUpId(voucherId, async id => {
    const vouchers = await read(VoucherUserProvider).fetchListVouchers({ getMyVoucher: myVoucher });
    return vouchers && (vouchers.find(voucher => voucher.id === id) ?? null);
  });
  if (voucher) openMissingPage("vc_voucher_detail");
  else if (voucher === null) AppSnackBar.showFlushbar(text("e_voucher_not_found"));
}
