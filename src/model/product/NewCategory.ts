import type { JsonReader } from "~/core/JsonReader";

/** A category of products, with those inside it. */
export interface NewCategory extends ReturnType<typeof readOneCategory> {
  children: NewCategory[];
}

export const readNewCategory = (json: JsonReader): NewCategory => ({
  ...readOneCategory(json),
  children: json.list("children", readNewCategory, []),
});

const readOneCategory = (json: JsonReader) => ({
  id: json.int("id"),
  /** By this one the products name their categories. */
  referenceId: json.int("reference_id"),
  name: json.text("name"),
  thumbnail: json.text("thumbnail"),
  /** A small picture beside it; empty for most. */
  bag: json.text("bag"),
});
