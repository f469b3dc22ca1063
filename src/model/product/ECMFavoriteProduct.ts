import type { JsonReader } from "~/core/JsonReader";

/** A product that the member marked with the heart. */
export type ECMFavoriteProduct = ReturnType<typeof readECMFavoriteProduct>;
export const readECMFavoriteProduct = (json: JsonReader) => ({
  barcode: json.text("barcode"),
});
