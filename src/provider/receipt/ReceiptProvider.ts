import { ApiResponse } from "~/core/ApiResponse";
import { ReceiptRepository } from "~/repository/receipt/ReceiptRepository";

/** What the member bought in the stores. */
export class ReceiptProvider {
  readonly receipts = new ApiResponse(ReceiptRepository.getReceipt, ["members-only"]);
  /** The products that are most on them. */
  readonly mostPurchaseProducts = new ApiResponse(async () => {
    const receipts = await this.receipts.get();
    return receipts?.length ? ReceiptRepository.getMostPurchase(receipts) : receipts && [];
  }, ["members-only"]);

  /** Loads the receipts anew, then the products. */
  async initProvider(): Promise<void> {
    await this.receipts.load();
    await this.mostPurchaseProducts.load();
  }
}
