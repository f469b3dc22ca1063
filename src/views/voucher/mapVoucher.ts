import { read } from "~/core/read";
import { wholeNumber } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import { VoucherUserProvider } from "~/provider/voucher/VoucherUserProvider";
import { hideLoading, showLoading } from "~/ui/dialog/progressDialog";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { linkToVoucherDetail } from "./linkToVoucherDetail";

/** Gives the customer the voucher that a push message told of, and opens it. */
export async function mapVoucher(voucherId: string, type: string): Promise<void> {
  const [id, kind] = [voucherId, type].map(wholeNumber);
  if (id === undefined || kind === undefined) throw new TypeError("the voucher or its kind is no number");
  showLoading();
  const { success, message } = await read(VoucherUserProvider).mappingVoucher(kind, id).finally(hideLoading);
  if (success) await linkToVoucherDetail(voucherId, { myVoucher: true });
  else AppSnackBar.showFlushbar(text(message));
}
