import { ApiResponse } from "~/core/ApiResponse";
import { ReceiptRepository } from "~/repository/receipt/ReceiptRepository";
import { receiptProducts } from "./receiptProducts";

/** What the member bought in the stores. */
export class ReceiptProvider {
  readonly receipts = new ApiResponse(ReceiptRepository.getReceipt, ["members-only"]);
  /** The products that are most on them. */
  readonly mostPurchaseProducts = new ApiResponse(async () => {
    const receipts = await this.receipts.get();
    return receipts?.length ? ReceiptRepository.getMostPurchase(receipts) : receipts && [];
  }, ["members-only"]);

  /** Loads the receipts anew, then the products. Forced, it has the phone keep nothing of them either. */
  async initProvider({ forceToUpdate = false } = {}): Promise<void> {
    if (forceToUpdate) await Promise.all((this.receipts.data ?? []).map(receiptProducts.forget));
    await this.receipts.load();
    await this.mostPurchaseProducts.load();
  }
}
