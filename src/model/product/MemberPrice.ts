import type { JsonReader } from "~/core/JsonReader";

/** What members pay when they take several of a product. */
export type MemberPrice = ReturnType<typeof readMemberPrice>;
export const readMemberPrice = (json: JsonReader) => ({
  /** How many they must take. */
  qty: json.int("qty", 0),
  /** For all of them, in dong. */
  tierPrice: json.value("type") == null ? json.int("value", 0) : json.int("rule_mxm_price", 0),
});
