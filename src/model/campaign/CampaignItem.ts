import type { JsonReader } from "~/core/JsonReader";
import { readECMProduct } from "../product/ECMProduct";
import { readBannerScheme, readScheme, readSchemeTabs } from "../product/Scheme";

/** A themed sales page of a store. */
export type CampaignItem = ReturnType<typeof readCampaignItem>;
export const readCampaignItem = (json: JsonReader) => ({
  id: json.int("id", undefined),
  name: json.text("name", "Khuến mãi"),
  image: json.text("bgImage", ""),
  headerColor: json.text("header_color", "#FF0000"),
  backgroundColor: json.text("bg_color", "#FF0000"),
  dateStart: json.text("date_start", ""),
  dateEnd: json.text("date_end", ""),
  /** Whether the home page lists it. One that isn't can still be opened by its id. */
  isListed: json.int("display", 1) === 1,
  banners: json.list("list_banner_scheme", readBannerScheme, []),
  schemes: json.list("list_scheme", readScheme, []),
  tabs: readSchemeTabs(json),
  products: json.list("list_product", product => readECMProduct(product), []),
  /** Where it leads on the home page: 1 to the categories, 2 to a stall, 3 to a campaign. */
  typeMore: json.int("type_more", 0),
  typeMoreId: json.int("type_more_id", 0),
  extraTypeMoreId: json.int("extra_type_more_id", 0),
});
