import type { JsonReader } from "~/core/JsonReader";

/** A paper receipt that the member has scanned for the promotion. */
export type ScannedReceipt = ReturnType<typeof readScannedReceipt>;
export const readScannedReceipt = (json: JsonReader) => ({
  billId: json.text("billId", ""),
  /** As the clock of the store showed it: "2024-03-05T14:07:00". */
  createdAt: json.text("bill_createdAt", "").slice(0, 19),
  store: json.text("store", ""),
  price: json.int("price", 0),
  ticket: json.text("ticket", ""),
  campaign: json.text("campaign", ""),
  storeName: json.text("storeName", ""),
});
