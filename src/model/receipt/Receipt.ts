import type { JsonReader } from "~/core/JsonReader";

/** A purchase in a store. */
export type Receipt = ReturnType<typeof readReceipt>;
export const readReceipt = (json: JsonReader) => ({
  receiptNo: json.text("receipt_no"),
  /** Whatever the back end sent; it goes back as it came. */
  storeCode: json.value("store_code"),
  storeName: json.text("store_name"),
  /** As "05/03/2024". */
  saleDate: json.text("sale_date"),
  quantity: json.looseText("quantity", ""),
  amount: json.decimal("amount", undefined),
  /** The amount before the discounts. */
  originalPrice: json.decimal("original_price", 0),
});

/** What names a receipt to the back end. */
export const codeOfReceipt = ({ receiptNo, storeCode, saleDate }: Receipt) => ({
  receiptNo,
  storeCode,
  saleDate,
});

/** The same as a text. Two stores may give the same number on one day. */
export const keyOfReceipt = ({ receiptNo, storeCode, saleDate }: Receipt) =>
  `${receiptNo}_${storeCode}_${saleDate}`;
