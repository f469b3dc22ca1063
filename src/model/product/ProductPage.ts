import type { JsonReader } from "~/core/JsonReader";
import { readECMProduct } from "./ECMProduct";

/** A page of a list of products. */
export type ProductPage = ReturnType<typeof readProductPage>;
export const readProductPage = (json: JsonReader, key: "products" | "list") => ({
  /** What has no price can't be bought, and so isn't shown. */
  products: json.list(key, product => readECMProduct(product), []).filter(({ price }) => price > 0),
  /** How many the back end has sent, with those that can't be shown or read: a full page is followed by another. */
  sent: json.values(key).length,
});
