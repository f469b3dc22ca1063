import { currentStore } from "~/core/currentStore";
import { text } from "~/locale/AppTranslations";
import type { TrackingDetail } from "~/model/order/TrackingDetail";

/** Where the shopper gets an order, and what to call that. The back end has their address also for one that they fetch. */
export function placeOf({ isPickup, store, address }: TrackingDetail): { label: string; place: string } {
  const from = isPickup && currentStore.findStore(store);
  return from
    ? { label: text("e_pickup_place"), place: `${from.name}, ${from.address}` }
    : { label: text("e_delivery_address"), place: address };
}
