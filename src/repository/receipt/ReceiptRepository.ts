import { mainApi } from "~/core/mainApi";
import { Receipt } from "~/model/receipt/Receipt";
import { ReceiptProduct } from "~/model/receipt/ReceiptProduct";

export const ReceiptRepository = {
  getReceipt(): Promise<Receipt[] | undefined> {
    return mainApi.get("/receipt/get-receipt", answer =>
      answer.object("message").list("receipt_list", json => new Receipt(json)),
    );
  },

  /** The products that are bought most on these receipts. */
  getMostPurchase(receipts: Receipt[]): Promise<ReceiptProduct[] | undefined> {
    const body = { list_receipts: receipts.map(receipt => receipt.code) };
    return mainApi.post("/receipt/get-most-purchase", body, answer =>
      answer.object("message").list("list_product", json => new ReceiptProduct(json)),
    );
  },
};
