import type { JsonReader } from "~/core/JsonReader";
import { readVoucherLoyalty } from "./VoucherLoyalty";

/** A voucher as the shop's own voucher service gives it. */
export type VoucherItem = ReturnType<typeof readVoucherItem>;
export const readVoucherItem = (json: JsonReader) => ({
  ...readVoucherLoyalty(json),
  id: json.int("id", 0),
  name: json.text("name", ""),
  disabled: json.int("disabled", 1),
  display: json.looseInt("display", 1),
  vllCode: json.text("vll_code", ""),
  /** 1 when the till has taken it. */
  statusVllCode: json.int("status_vll_code", 0),
  error: json.int("error", 0),
  /** The most that a percentage takes off, in dong. */
  cap: json.value("capPercent") === 1 ? json.int("capValue", 0) : undefined,
});
