import { mainApi } from "~/core/mainApi";
import { type Receipt, readReceipt } from "~/model/receipt/Receipt";
import { type ReceiptProduct, readReceiptProduct } from "~/model/receipt/ReceiptProduct";

export const ReceiptRepository = {
  getReceipt(): Promise<Receipt[] | undefined> {
    return mainApi.get("/receipt/get-receipt", answer =>
      answer.object("message").list("receipt_list", readReceipt),
    );
  },

  /** The products that are bought most on these receipts. */
  getMostPurchase(receipts: Receipt[]): Promise<ReceiptProduct[] | undefined> {
    const body = { list_receipts: receipts };
    return mainApi.post("/receipt/get-most-purchase", body, answer =>
      answer.object("message").list("list_product", readReceiptProduct),
    );
  },
};
