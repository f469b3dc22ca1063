import { ApiResponse } from "~/core/ApiResponse";
import type { Receipt } from "~/model/receipt/Receipt";
import { ReceiptRepository } from "~/repository/receipt/ReceiptRepository";
import { ScanReceiptRepo } from "~/repository/receipt/ScanReceiptRepo";
import { receiptProducts } from "./receiptProducts";

/** What the member bought in the stores. */
export class ReceiptProvider {
  readonly receipts = new ApiResponse(ReceiptRepository.getReceipt, ["members-only"]);
  /** The products that are most on them. */
  readonly mostPurchaseProducts = new ApiResponse(async () => {
    const receipts = await (this.newReceipts ?? this.receipts.get());
    return receipts?.length ? ReceiptRepository.getMostPurchase(receipts) : receipts && [];
  }, ["language", "members-only"]);
  /** Whether the member gets something for a receipt that they scan. */
  readonly promotion = new ApiResponse(ScanReceiptRepo.checkScanReceiptStatus, ["members-only"], {
    isFresh: true,
  });
  /** Those that are on their way, while everything is loaded anew. */
  private newReceipts?: Promise<Receipt[] | undefined>;

  /** Loads the receipts anew, and the products that are on them. Forced, what stands on each is asked for anew too. */
  async initProvider({ forceToUpdate = false } = {}): Promise<void> {
    if (forceToUpdate) this.receipts.data?.forEach(receiptProducts.renew);
    this.newReceipts = this.receipts.load();
    await this.mostPurchaseProducts.load();
    this.newReceipts = undefined;
  }
}
