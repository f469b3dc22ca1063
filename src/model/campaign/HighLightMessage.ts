import type { JsonReader } from "~/core/JsonReader";

/** A tile of the home page, or the logo of a brand, and where a tap on it leads. */
export type HighLightMessage = ReturnType<typeof readHighLightMessage>;
export const readHighLightMessage = (json: JsonReader) => ({
  id: json.int("id"),
  title: json.text("title", ""),
  image: json.text("image", ""),
  /** What its button says. */
  ctaName: json.text("cta_name", ""),
  linkto: json.text("linkto", ""),
  value: json.text("value", ""),
  extraValue: json.text("extra_value", "0"),
  dateFrom: json.text("date_from", ""),
  dateTo: json.text("date_to", ""),
  sort: json.int("sort", 0),
});
