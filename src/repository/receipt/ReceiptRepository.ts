/*
 * Loads the member's receipts, the products on one of them and those bought most across several. A
 * receipt from the first request is the key to the other two, which send what codeOfReceipt makes
 * of it and share readProducts.
 */
import type { JsonReader } from "~/core/JsonReader";
import { mainApi } from "~/core/mainApi";
import { codeOfReceipt, type Receipt, readReceipt } from "~/model/receipt/Receipt";
import { type ReceiptProduct, readReceiptProduct } from "~/model/receipt/ReceiptProduct";

export const ReceiptRepository = {
  getReceipt(): Promise<Receipt[] | undefined> {
    // Who has none gets an empty message.
    const read = (answer: JsonReader) =>
      answer.value("message") === "" ? [] : answer.object("message").list("receipt_list", readReceipt);
    return mainApi.get("/receipt/get-receipt", read, { ofMember: true });
  },

  getProductReceipt(receipt: Receipt): Promise<ReceiptProduct[] | undefined> {
    return mainApi.post("/receipt/get-detail-receipt", codeOfReceipt(receipt), readProducts, {
      ofMember: true,
    });
  },

  /** The products that are bought most on these receipts. */
  getMostPurchase(receipts: Receipt[]): Promise<ReceiptProduct[] | undefined> {
    // Each receipt is sent as its code, in the order given; an empty list is sent as such.
    const body = { list_receipts: receipts.map(codeOfReceipt) };
    return mainApi.post("/receipt/get-most-purchase", body, readProducts, { ofMember: true });
  },
};

/**
 * Stands below its users, which works because they read it when they are called, after the module
 * has loaded.
 */
const readProducts = (answer: JsonReader) =>
  answer.object("message").list("list_product", readReceiptProduct);
