import type { JsonReader } from "~/core/JsonReader";

/** A maker's shop within the shop of a store, or a counter of the fast delivery. */
export type StallItem = ReturnType<typeof readStallItem>;
export const readStallItem = (json: JsonReader) => ({
  id: json.int("id"),
  /** The site code of its store. */
  storeSiteCode: json.int("store_site_code"),
  /** A picture that lies over those of its products. */
  frame: json.text("frame", ""),
});
