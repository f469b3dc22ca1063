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

/** It may come as a number or as its text, or not at all. */
function readPrice(json: JsonReader): number | undefined {
  const price = Number.parseFloat(`${json.value("price")}`);
  return Number.isNaN(price) ? undefined : price;
}

/** Why a price can't be told: the code is of no product, of one that isn't sold, or the shopper has asked too often. */
export type Refusal = "notFound" | "notSell" | "limitCount";

export const refusals: Record<string, Refusal | undefined> = {
  "product not found": "notFound",
  "barcode not found": "notSell",
  "get data limit count": "limitCount",
};
