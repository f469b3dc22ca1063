import type { JsonReader } from "~/core/JsonReader";

/** An order in the list of the member's orders. */
export type History = ReturnType<typeof readHistory>;
export const readHistory = (json: JsonReader) => ({
  id: json.text("id"),
});
