import type { GiftResponse } from "~/model/product/GiftResponse";
import { maxGiftCanReceive } from "~/model/product/productFacts";

/** An offer with so many of a gift chosen, or the key of why that can't be. */
export function withGift(
  offer: GiftResponse,
  giftId: number,
  quantity: number,
): GiftResponse | "warning_add_max_gift" | "e_error_enough_gift" {
  const before = offer.list.find(({ id }) => id === giftId);
  if (!before) return offer;
  if (quantity - before.count > maxGiftCanReceive(offer)) return "warning_add_max_gift";
  if (quantity > before.stock) return "e_error_enough_gift";
  const list = offer.list.map(gift => (gift === before ? { ...gift, count: quantity } : gift));
  return { ...offer, list };
}
