import type { JsonReader } from "~/core/JsonReader";
import { readECMProduct } from "../product/ECMProduct";

/** A themed sales page of a store. */
export type CampaignItem = ReturnType<typeof readCampaignItem>;
export const readCampaignItem = (json: JsonReader) => ({
  id: json.int("id", undefined),
  name: json.text("name", ""),
  products: json.list("list_product", product => readECMProduct(product), []),
  /** Where its "view all" leads: 1 to the categories, 2 to a stall, 3 to a campaign. */
  typeMore: json.int("type_more", 0),
  typeMoreId: json.int("type_more_id", 0),
  extraTypeMoreId: json.int("extra_type_more_id", 0),
});
