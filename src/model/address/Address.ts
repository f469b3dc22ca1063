import type { JsonReader } from "~/core/JsonReader";

/** Where a member has orders delivered. */
export type Address = ReturnType<typeof readAddress>;
export const readAddress = (json: JsonReader) => ({
  id: json.int("id"),
  /** Chosen when the book has loaded. */
  isDefault: json.bool("default", false),
});
