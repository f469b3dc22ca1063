/*
 * Shows the dialog for an accepted receipt and carries its voucher over to the voucher page. The
 * lookup happens in `onAnswer`, while the dialog is still open, and leaves its result in a
 * variable that the code after the dialog reads.
 */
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

/** Says that a receipt was accepted, and what it has brought. Where that is a voucher, it leads there. */
export async function showVoucherDialog({ id, thumbnail, description }: ScanReceiptVoucher): Promise<void> {
  let voucher: VoucherItem | undefined;
  // The member has one more.
  if (id !== undefined) void read(GetPointProvider).pointResponse.load();
  // Without an id there is no label, and so no button to a voucher.
  const open = id === undefined ? undefined : text("vc_voucher_detail");
  const accepted = text("scan_receipt_accepted");
  const answer = await ask({
    picture: thumbnail ? { image: thumbnail, alt: open ?? accepted } : undefined,
    icon: dialogIcons.success,
    message: description || accepted,
    answers: { close: text("close"), open },
    tapOutside: true,
    async onAnswer(answer) {
      if (answer === "close") return true;
      const vouchers = await behindLoading(() => VoucherRepository.fetchAllVoucher(true));
      // The dialog has just the id, while the voucher page needs the whole item.
      voucher = vouchers?.find(voucher => voucher.id === id);
      if (!voucher) AppSnackBar.showFlushbar(text("vc_not_found_error"));
      // False keeps the dialog open, so a failed lookup can be tried again.
      return voucher !== undefined;
    },
  });
  if (answer !== "open" || !voucher) return;
  // The lists may have been loaded before the member had it.
  read(SavedVouchers).add(voucher);
  // Drops the scanner and the receipt, so that going back from the voucher leads home.
  navigator.popUntil("/home");
  void navigator.push("/voucher_details", { voucher });
}
