import type { JsonReader } from "~/core/JsonReader";

/** A voucher as the voucher service lists it. */
export type VoucherInfo = ReturnType<typeof readVoucherInfo>;
export const readVoucherInfo = (json: JsonReader) => ({
  campaign: json.int("campaign"),
  image: json.text("image", ""),
  startAt: json.text("startAt"),
  endAt: json.text("endAt"),
  title: json.text("title"),
  buLogo: json.text("buLogo", ""),
});
