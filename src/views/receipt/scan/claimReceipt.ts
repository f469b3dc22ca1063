import { GlobalConfig } from "~/core/GlobalConfig";
import { oneAtATime } from "~/core/oneAtATime";
import { text } from "~/locale/AppTranslations";
import { readReceiptCode } from "~/model/receipt/receiptCode";
import type { ScanReceiptResponse } from "~/model/receipt/ScanReceiptResponse";
import { ScanReceiptRepo } from "~/repository/receipt/ScanReceiptRepo";
import { ask } from "~/ui/dialog/ask";
import { behindWords } from "~/ui/dialog/behindLoading";
import { dialogIcons } from "~/ui/dialog/customGeneralDialog";
import { openScannedReceipt } from "./ScanReceiptDetailView";
import { openScannedReceipts } from "./ScanReceiptHistoryView";
import { showVoucherDialog } from "./showVoucherDialog";

/** Why a receipt may be refused. Each has a text of its own. */
const ERRORS = [
  "unexpected_error_retail_storeId",
  "unexpected_error_ta_type",
  "unexpected_error_campaign_empty",
  "unexpected_error_old_bill_exits",
  "unexpected_error_bill_exits",
  "unexpected_error_date_bill",
  "unexpected_error_voucher",
  "unexpected_error_voucher_customer_exits",
  "unexpected_error_voucher_code_empty",
  "unexpected_error_no_store",
  "unexpected_error_no_order",
  "unexpected_error_min_price_bill",
];

/**
 * Hands in the first of these codes that is a receipt's, and shows what it has brought, or why it brings nothing, also to
 * who has gone on to another page. Until then no other code counts.
 */
export const claimReceipt = oneAtATime(async (codes: string[]) => {
  const code = codes.map(readReceiptCode).find(code => code !== undefined);
  if (!code) return tell(text("scan_receipt_qrcode_not_found"));
  const response = await behindWords(() => ScanReceiptRepo.scanQRCode(code), text("scan_receipt_waiting"));
  // The session has ended, which the sign-in says.
  if (!response && GlobalConfig.isGuest) return;
  if (!response?.isScanSuccessfully) return tell(errorMessage(response));
  // The receipt counts, also where the answer doesn't describe it.
  if (response.receipt) openScannedReceipt(response.receipt);
  else openScannedReceipts();
  await showVoucherDialog(response.voucher);
});

function errorMessage({ message, receipt }: Partial<ScanReceiptResponse> = {}): string {
  if (!message || !ERRORS.includes(message)) return text("redeem_exception");
  return text(message).replaceAll("{store_name}", receipt?.storeName ?? "");
}

async function tell(message: string): Promise<void> {
  await ask({ icon: dialogIcons.warning, message, answers: { close: text("close") }, tapOutside: true });
}
