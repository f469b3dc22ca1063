import type { JsonReader } from "~/core/JsonReader";

/** A voucher as the loyalty programme and the cart know it. */
export type VoucherLoyalty = ReturnType<typeof readVoucherLoyalty>;
export const readVoucherLoyalty = (json: JsonReader) => ({
  id: json.int("id", undefined),
  name: json.text("name", "Voucher name"),
});
