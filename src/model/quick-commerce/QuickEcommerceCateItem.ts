import type { JsonReader } from "~/core/JsonReader";

/** A category of the fast delivery, as its home page shows it. */
export type QuickEcommerceCateItem = ReturnType<typeof readQuickEcommerceCateItem>;
export const readQuickEcommerceCateItem = (json: JsonReader) => ({
  id: json.int("id"),
  nameVi: json.text("name", "Vi"),
  nameEn: json.text("name_en", "En"),
  thumbnail: json.text("thumbnail", ""),
});
