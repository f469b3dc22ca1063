import type { JsonReader } from "~/core/JsonReader";

/** A kind of business that a member can register. */
export type B2Btype = ReturnType<typeof readB2Btype>;
export const readB2Btype = (json: JsonReader) => ({
  value: json.text("value", ""),
  name: json.text("name", ""),
  description: json.text("description", ""),
});
