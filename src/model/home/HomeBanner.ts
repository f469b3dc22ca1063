import type { JsonReader } from "~/core/JsonReader";

/** Where a banner stands. */
export const BannerPosition = { header: 1, middle: 20, checkout: 80 };

/** A picture that leads somewhere. */
export type HomeBanner = ReturnType<typeof readHomeBanner>;
export const readHomeBanner = (json: JsonReader) => ({
  id: json.int("id", 1),
  name: json.text("name"),
  linkImage: json.text("linkImage"),
  /** One of `BannerPosition`. */
  position: json.int("position"),
  /** What a tap sets off. */
  action: json.text("action"),
  value: json.text("value"),
  extraValue: json.text("extra_value", "0"),
});
