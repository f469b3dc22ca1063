import { currentStore } from "~/core/currentStore";
import type { JsonReader } from "~/core/JsonReader";
import { mainApi } from "~/core/mainApi";
import type { ReceiptCode } from "~/model/receipt/receiptCode";
import { readScannedReceipt, type ScannedReceipt } from "~/model/receipt/ScannedReceipt";
import { readScanReceiptResponse, type ScanReceiptResponse } from "~/model/receipt/ScanReceiptResponse";
import type { Page } from "~/ui/list/PagedSource";

/** The promotion for paper receipts that are scanned. */
export const ScanReceiptRepo = {
  /** Whether it is on; without an answer nothing is known. This answer has a status of its own kind. */
  checkScanReceiptStatus(): Promise<boolean | undefined> {
    return mainApi.get("/qrcode/billcheck", answer => answer.value("status") === 1, { anyStatus: true });
  },

  /** Hands in a receipt. A refusal says why. */
  scanQRCode(code: ReceiptCode): Promise<ScanReceiptResponse | undefined> {
    return mainApi.post(
      "/qrcode/bill",
      () => ({ ...code, store_site_code: currentStore.getCurrentStore().siteCode }),
      readScanReceiptResponse,
      { refused: readScanReceiptResponse, ofMember: true },
    );
  },

  /** What the member has scanned so far. */
  fetchHistory(page: number): Promise<Page<ScannedReceipt> | undefined> {
    const read = (answer: JsonReader) => {
      const pagination = answer.object("pagination");
      return {
        items: answer.list("list", readScannedReceipt, []),
        hasMore: pagination.int("current_page") < pagination.int("total_pages"),
      };
    };
    return mainApi.post("/qrcode/billhistory", { page }, read, { ofMember: true });
  },
};
