import type { JsonReader } from "~/core/JsonReader";

/** A bank whose cards can pay for an order. */
export type EcmBank = ReturnType<typeof readEcmBank>;
export const readEcmBank = (json: JsonReader) => ({
  bankcode: json.text("bankcode"),
  name: json.text("name"),
  /** The address of its sign. */
  src: json.text("src", ""),
});
