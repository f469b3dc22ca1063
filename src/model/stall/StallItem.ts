import type { JsonReader } from "~/core/JsonReader";
import { readECMProduct } from "../product/ECMProduct";

/** A maker's shop within the shop of a store, or a counter of the fast delivery. */
export type StallItem = ReturnType<typeof readStallItem>;
export const readStallItem = (json: JsonReader) => ({
  id: json.int("id"),
  /** The site code of its store. */
  storeSiteCode: json.int("store_site_code"),
  name: json.text("name", ""),
  nameEn: json.text("name_en", undefined) ?? json.text("name", ""),
  products: json.list("list_product", product => readECMProduct(product), []),
  schemes: json.values("list_scheme").length,
  /** Where its "view all" leads: 1 to the categories, 2 to its own page. */
  typeMore: json.int("type_more", 0),
  typeMoreId: json.int("type_more_id", 0),
  extraTypeMoreId: json.int("extra_type_more_id", 0),
  /** A picture that lies over those of its products. */
  frame: json.text("frame", ""),
});
