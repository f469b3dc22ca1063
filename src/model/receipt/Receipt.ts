import type { JsonReader } from "~/core/JsonReader";

/** A purchase in a store. */
export type Receipt = ReturnType<typeof readReceipt>;
export const readReceipt = (json: JsonReader) => ({
  receiptNo: json.text("receipt_no"),
  /** Whatever the back end sent; it goes back as it came. */
  storeCode: json.value("store_code"),
  saleDate: json.text("sale_date"),
});
