import type { JsonReader } from "~/core/JsonReader";

/** A store's printed catalogue of offers. */
export type Catalog = ReturnType<typeof readCatalog>;
export const readCatalog = (json: JsonReader) => ({
  id: json.int("id"),
});
