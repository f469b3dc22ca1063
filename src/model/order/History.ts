import type { JsonReader } from "~/core/JsonReader";

/** An order in the list of the member's orders. */
export type History = ReturnType<typeof readHistory>;
export const readHistory = (json: JsonReader) => ({
  id: json.text("id"),
  /** The day on which it was placed, as the shopper reads it: "31/12/2026". */
  bookingDate: json.text("booking_date"),
  totalItems: json.int("total_items"),
  /** In dong, with the delivery. */
  totalPriceNormal: json.int("total_price_normal", 0),
  deliveryFee: json.int("delivery_fee", 0),
});
