import { makeAutoObservable } from "mobx";
import { memberData } from "~/core/memberData";
import type { Receipt } from "~/model/receipt/Receipt";
import type { ReceiptProduct } from "~/model/receipt/ReceiptProduct";
import { ReceiptRepository } from "~/repository/receipt/ReceiptRepository";

/** What the member bought in the stores. */
export class ReceiptProvider {
  private readonly receiptList = memberData<Receipt[]>();
  private readonly productList = memberData<ReceiptProduct[]>();

  constructor() {
    makeAutoObservable(this);
  }

  get receipts(): Receipt[] | undefined {
    return this.receiptList.data;
  }

  get mostPurchaseProducts(): ReceiptProduct[] | undefined {
    return this.productList.data;
  }

  /** Loads the receipts, then the products that are most on them. */
  async initProvider(): Promise<void> {
    await this.receiptList.load(ReceiptRepository.getReceipt);
    const { receipts } = this;
    await this.productList.load(async () =>
      receipts?.length ? ReceiptRepository.getMostPurchase(receipts) : receipts && [],
    );
  }
}
