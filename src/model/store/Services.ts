import type { JsonReader } from "~/core/JsonReader";

/** What a store offers besides its goods. */
export type Services = ReturnType<typeof readServices>;
const readServices = (json: JsonReader) => ({
  id: json.looseInt("id"),
  title: json.text("title", ""),
  /** The name of a picture. */
  icon: json.text("icon", ""),
  description: json.text("description", ""),
});

export type StoreServices = ReturnType<typeof readStoreServices>;
export const readStoreServices = (json: JsonReader) => ({
  services: json.list("service", readServices, []),
  /** The pictures of the brands that have a shop in it. */
  brands: json.texts("brands"),
});
