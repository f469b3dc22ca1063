import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { ScanReceiptVoucher } from "~/model/receipt/ScanReceiptResponse";
import type { VoucherItem } from "~/model/voucher/VoucherItem";
import { GetPointProvider } from "~/provider/member/GetPointProvider";
import { SavedVouchers } from "~/provider/voucher/SavedVouchers";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { ask } from "~/ui/dialog/ask";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { dialogIcons } from "~/ui/dialog/customGeneralDialog";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";

/** Shows the voucher that a receipt has brought, and leads to it. */
export async function offerVoucher({ id, thumbnail, description }: ScanReceiptVoucher): Promise<void> {
  let voucher: VoucherItem | undefined;
  // The member has one more.
  void read(GetPointProvider).pointResponse.load();
  const answer = await ask({
    picture: thumbnail ? { image: thumbnail, alt: text("vc_voucher_detail") } : undefined,
    icon: dialogIcons.success,
    message: description,
    answers: { close: text("close"), open: text("vc_voucher_detail") },
    tapOutside: true,
    async onAnswer(answer) {
      if (answer === "close") return true;
      const vouchers = await behindLoading(() => VoucherRepository.fetchAllVoucher(true));
      voucher = vouchers?.find(voucher => voucher.id === id);
      if (!voucher) AppSnackBar.showFlushbar(text("vc_not_found_error"));
      return voucher !== undefined;
    },
  });
  if (answer !== "open" || !voucher) return;
  // The lists may have been loaded before the member had it.
  read(SavedVouchers).add(voucher);
  navigator.popUntil("/home");
  void navigator.push("/voucher_details", { voucher });
}
