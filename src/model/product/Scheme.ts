import type { JsonReader } from "~/core/JsonReader";

/** A tab of the page of a campaign or a stall, with products of its own. */
export type Scheme = ReturnType<typeof readScheme>;
export const readScheme = (json: JsonReader) => ({
  id: json.int("id"),
  nameVi: json.text("nameVi", "Vi"),
  nameEn: json.text("nameEn", "En"),
  icon: json.text("activeIcon", ""),
});

/** A banner on top of such a page. */
export type BannerScheme = ReturnType<typeof readBannerScheme>;
export const readBannerScheme = (json: JsonReader) => ({
  id: json.int("id"),
  name: json.text("name", ""),
  image: json.text("src", ""),
  /** What a tap opens: 0 an article, 1 a stall, 2 an address outside the app, 3 the categories, 4 a flash sale. */
  typeClick: json.int("type_click", 0),
  value: json.text("type_click_value", "0"),
  dateStart: json.text("date_start", ""),
  dateEnd: json.text("date_end", ""),
});

/** How the tabs look. */
export type SchemeTabs = ReturnType<typeof readSchemeTabs>;
export const readSchemeTabs = (json: JsonReader, usualType = 0) => ({
  /** 1 shows a picture over the name, 2 the name, 3 the picture; any other the plain bar of the app. */
  type: json.int("tab_type", usualType),
  selectedColour: json.text("scheme_active_color", undefined),
  colour: json.text("scheme_default_color", undefined),
});
