import type { JsonReader } from "~/core/JsonReader";
import type { ECMProduct } from "../product/ECMProduct";

/** What the back end says of a cart that was saved or asked for. */
export type ResponseCart = { status: "success"; listProduct: ECMProduct[] } | CartRefusal;

export interface CartRefusal {
  status: "failed";
  /** The key of why not. */
  message: string;
  /** Those of products that a shopper may buy only so often. */
  limits?: ErrorProduct[];
}

/** A product of which the shopper wants more than may be bought within a time. */
export type ErrorProduct = ReturnType<typeof readErrorProduct>;
export const readErrorProduct = (json: JsonReader) => ({
  name: json.text("name", ""),
  barcode: json.looseText("barcode", ""),
  /** How many may still be bought. */
  allowed: Math.max(json.int("limit", 0) - json.int("quantity_order", 0), 0),
  /** The length of that time. */
  days: json.int("day", 0),
});
