import type { JsonReader } from "~/core/JsonReader";

/** A flash sale, as its page shows it. */
export type FlashSaleItem = ReturnType<typeof readFlashSaleItem>;
export const readFlashSaleItem = (json: JsonReader) => ({
  id: json.int("id"),
});
