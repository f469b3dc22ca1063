import type { JsonReader } from "~/core/JsonReader";

/** A product whose price was checked in a store. */
export type ProductCheckPrice = ReturnType<typeof readProductCheckPrice>;
export const readProductCheckPrice = (json: JsonReader) => ({
  title: json.text("title", ""),
  /** The address of its picture. */
  thumbnails: json.text("thumbnails", ""),
  /** In dong. */
  price: readPrice(json),
});

/** It may come as a number or as its text, or not at all. What could be read in two ways, such as "85,000", is none. */
function readPrice(json: JsonReader): number | undefined {
  const price = `${json.value("price")}`.trim();
  return price && Number.isFinite(Number(price)) ? Number(price) : undefined;
}

/** Why a price can't be told: the code is of no product, of one that isn't sold, or the shopper has asked too often. */
export type Refusal = "notFound" | "notSell" | "limitCount";

export const refusals: Record<string, Refusal | undefined> = {
  "product not found": "notFound",
  "barcode not found": "notSell",
  "get data limit count": "limitCount",
};
