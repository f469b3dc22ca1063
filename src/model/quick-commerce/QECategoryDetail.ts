import type { JsonReader } from "~/core/JsonReader";

/** A category of the fast delivery, as its page shows it. */
export type QECategoryDetail = ReturnType<typeof readQECategoryDetail>;
export const readQECategoryDetail = (json: JsonReader) => ({
  id: json.int("id", 0),
});
