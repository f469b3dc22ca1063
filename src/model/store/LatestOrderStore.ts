import type { JsonReader } from "~/core/JsonReader";

/** The store of the member's last online order. */
export type LatestOrderStore = ReturnType<typeof readLatestOrderStore>;
export const readLatestOrderStore = (json: JsonReader) => ({
  aPIVer: json.int("aPIVer", 1),
  message: json.text("message", ""),
  status: json.text("status", ""),
  /** None when the member never ordered online. */
  storeId: json.object("data", undefined)?.int("id"),
});
