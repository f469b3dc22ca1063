import { text } from "~/locale/AppTranslations";
import { DeliveryType } from "~/model/checkout/BookingTimes";
import type { TrackingDetail } from "~/model/order/TrackingDetail";

/** How the shopper gets an order, in the words in which they chose it. Empty where the back end doesn't know. */
export function wayOf({ isInstant, isPickup, shippingName }: TrackingDetail): string {
  if (isInstant) return text(`e_delivery_type${DeliveryType.instant}`);
  if (!shippingName) return "";
  return text(`e_delivery_type${isPickup ? DeliveryType.pickUp : DeliveryType.standard}`);
}
