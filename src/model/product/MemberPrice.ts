import type { JsonReader } from "~/core/JsonReader";

/** What members pay for one of a product when they take several. */
export type MemberPrice = ReturnType<typeof readMemberPrice>;
export const readMemberPrice = (json: JsonReader) => ({
  /** How many they must take. */
  qty: json.int("qty", 0),
  /** In dong. */
  tierPrice: json.value("type") == null ? json.int("value", 0) : json.int("rule_mxm_price", 0),
});
