import type { JsonReader } from "~/core/JsonReader";
import { readECMProduct } from "../product/ECMProduct";
import { readBannerScheme, readScheme, readSchemeTabs } from "../product/Scheme";
import { nameOf, readTextPair } from "../start/appInfoParts";

const NAMES_AS_TABS = 2;

/** A maker's shop within the shop of a store, or a counter of the fast delivery. */
export type StallItem = ReturnType<typeof readStallItem>;
export const readStallItem = (json: JsonReader) => ({
  id: json.int("id"),
  /** The site code of its store. */
  storeSiteCode: json.int("store_site_code"),
  name: json.text("name", ""),
  nameEn: json.text("name_en", undefined) ?? json.text("name", ""),
  /** As HTML. */
  description: readTextPair(json, "description"),
  headerColor: json.text("header_color", "#FF0000"),
  backgroundColor: json.text("bg_color", "#FFFFFF"),
  /** 0 where no list shows it. It can still be opened by its id. */
  display: json.int("display", 1),
  /** How the lists show it. They only know 1. */
  layout: json.int("layout"),
  /** What its maker promises, in that list. */
  services: json.list("list_services", readStallService, []),
  /** The banners above its products in that list. */
  listBanners: json.list("list_banner_gh", readBannerScheme, []),
  products: json.list("list_product", product => readECMProduct(product), []),
  /** The banners of its own page. */
  banners: json.list("list_banner_scheme", readBannerScheme, []),
  schemes: json.list("list_scheme", readScheme, []),
  tabs: readSchemeTabs(json, NAMES_AS_TABS),
  /** Where its "view all" leads: 1 to the categories, 2 to its own page. */
  typeMore: json.int("type_more", 0),
  typeMoreId: json.int("type_more_id", 0),
  extraTypeMoreId: json.int("extra_type_more_id", 0),
  /** A picture that lies over those of its products. */
  frame: json.text("frame", ""),
});

export const nameOfStall = ({ name, nameEn }: StallItem) => nameOf({ nameVi: name, nameEn });

const readStallService = (json: JsonReader) => ({
  id: json.int("id"),
  name: json.text("name"),
  icon: json.text("icon"),
});
