/*
 * Reads a page of categories and makes their pictures loadable: a relative path gets a base in
 * front, while an empty one stays empty.
 */
import { GlobalConfig } from "~/core/GlobalConfig";
import type { JsonReader } from "~/core/JsonReader";
import { settings } from "~/core/settings";

/** A category without those inside it. */
export type ECMCategory = ReturnType<typeof readECMCategory>;
const readECMCategory = (json: JsonReader) => ({
  id: json.int("id"),
  referenceId: json.int("reference_id", 0),
  thumbnail: pictureOf(json.text("thumbnail")),
});

/** A page of them. */
export type CategoryPage = ReturnType<typeof readCategoryPage>;
export const readCategoryPage = (json: JsonReader) => ({
  categories: json.list("products", readECMCategory, []),
  totalPages: json.object("pagination").int("total_pages"),
});

function pictureOf(thumbnail: string): string {
  // "http" anywhere in the text counts as a full address.
  if (!thumbnail || thumbnail.includes("http")) return thumbnail;
  // Nothing is put between the two, so the slash must come from one of them.
  return (GlobalConfig.appInfo?.categoryImageUrl ?? settings.endpoint) + thumbnail;
}
