import type { JsonReader } from "~/core/JsonReader";

/** How many of the member's orders stand at each step. */
export type OrderCounting = ReturnType<typeof readOrderCounting>;
export const readOrderCounting = (json: JsonReader) => ({
  confirm: json.looseInt("confirm"),
  processing: json.looseInt("processing"),
  delivering: json.looseInt("delivering"),
});
