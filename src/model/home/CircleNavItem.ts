import type { JsonReader } from "~/core/JsonReader";

/** A round shortcut of the home tab. */
export type CircleNavItem = ReturnType<typeof readCircleNavItem>;
export const readCircleNavItem = (json: JsonReader) => ({
  id: json.int("id"),
  nameVi: json.text("name_button_vi", ""),
  nameEn: json.text("name_button_en", ""),
  image: json.text("image_button", ""),
  backgroundColor: json.text("bg_color_button", ""),
  textColor: json.text("color_text", ""),
  priority: json.int("priority", 0),
  /** The action that a tap sets off, with its two values. */
  linkto: json.text("linkto", ""),
  value: json.text("value", ""),
  extraValue: json.text("extra_value", ""),
  trackingId: json.text("tracking_id", ""),
  status: json.int("status", 0),
});
