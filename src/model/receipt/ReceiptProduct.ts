/*
 * Turns one JSON entry of a receipt into a plain object, whose type is inferred from the reader.
 */
import type { JsonReader } from "~/core/JsonReader";

/** A product on a receipt. */
export type ReceiptProduct = ReturnType<typeof readReceiptProduct>;
export const readReceiptProduct = (json: JsonReader) => ({
  productName: json.text("product_name"),
  barcode: json.looseText("barcode", ""),
  quantity: json.looseText("quantity", ""),
  paid: json.decimal("paid", undefined),
});
