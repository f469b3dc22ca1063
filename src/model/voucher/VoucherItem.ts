import type { JsonReader } from "~/core/JsonReader";

/** A voucher of the shop. */
export type VoucherItem = ReturnType<typeof readVoucherItem>;
export const readVoucherItem = (json: JsonReader) => ({
  id: json.int("id"),
  title: json.text("title", ""),
});
