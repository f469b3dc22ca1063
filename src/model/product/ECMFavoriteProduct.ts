import type { JsonReader } from "~/core/JsonReader";
import { type ECMProduct, readECMProduct } from "./ECMProduct";

/** A page of the products that the member marked with the heart. */
export type FavoritePage = ReturnType<typeof readFavoritePage>;
export const readFavoritePage = (json: JsonReader) => ({
  products: json.list("favoriteProducts", readFavoriteProduct),
  totalPages: json.object("pagination", undefined)?.int("total_pages", 1) ?? 1,
});

/** A favourite has some names of its own, and little more than what a tile shows. */
function readFavoriteProduct(json: JsonReader): ECMProduct {
  return { ...readECMProduct(json), promotionPrice: json.number("promotionPrice", 0) };
}
