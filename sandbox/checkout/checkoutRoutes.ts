/*
 * Answers what a shopper asks before ordering: when and how a store delivers, whether delivery
 * within the hour is on at a site, and what the way to an address costs. The first two answers
 * leave nothing behind. The third stores a quote in the state that the routes share, and an order
 * that is to be brought has to agree with it later.
 */
import { Hono } from "hono";
import { metresBetween } from "../address/locate";
import { failure, success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import { BadRequest } from "../core/refuse";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { productsAt } from "../product/products";
import { type Store, stores } from "../store/stores";
import { deliveriesOf, deliveryDays, FARTHEST, fast, feeFor } from "./delivery";

/** Chooses the fastest way of delivery that there is. */
const FASTEST = 2;

/** When and how a store delivers, and for how much. */
export function checkoutRoutes({ quotes }: SandboxState) {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/order2/getBookingTime", async c => {
    const { phone, storeID } = await c.req.parseBody();
    // Fields of a form come as text, so the id is compared as text too; a missing or unknown
    // storeID finds no store.
    const store = stores.find(({ id }) => `${id}` === storeID);
    if (!store || typeof phone !== "string") throw new BadRequest("storeID_invalid");
    return success(c, "", {
      data: deliveryDays(),
      delivery_status: { statusDelivery: 1, messageOffDelivery: "" },
      list_shipping: deliveriesOf(store).map(delivery => ({ ...delivery, description: "", show: 1 })),
      payment_vnpay_status: 1,
      payment_momo_status: 1,
      payment_vnpay_cc_status: 1,
      payment_zalo_status: 1,
      payment_vnpay_qr_status: 1,
      status_auto_select_delivery: FASTEST,
    });
  });

  routes.post("/api/order2/hour-delivery", async c => {
    const { sitecode } = await readBody(c, { sitecode: "number" });
    // A site without products counts as switched off.
    const isOn = productsAt(sitecode).length > 0;
    return success(c, {
      hour_delivery: { ...fast, date: deliveryDays() },
      total_order: 0,
      status: isOn ? 1 : 0,
      error: isOn ? "" : "inactive_hour_delivery",
      // Tells when it is on again.
      time_apply: isOn ? "" : "8:00-19:00",
    });
  });

  routes.post("/api/order2/getDistanceFee", async c => {
    const asked = await readBody(c, {
      address: "text",
      store: "text",
      price: "number",
      lat: "text?",
      lng: "text?",
    });
    const store = stores.find(({ siteCode }) => `${siteCode}` === asked.store);
    if (!store) throw new BadRequest("store_invalid");
    const distance = wayTo(store, asked.lat, asked.lng);
    // Exactly 20,000 metres still passes. An unknown distance is refused as well, and is told as
    // null because JSON has no undefined.
    if (distance === undefined || distance > FARTHEST) {
      c.status(417);
      return failure(
        c,
        { address: "e_distance_delivery_exception" },
        { code: "417", distance: distance ?? null },
      );
    }
    const fee = feeFor(distance, asked.price);
    // Kept by device. The order must repeat this address and distance to the letter; a refused
    // request doesn't get here, so it writes no quote.
    quotes.set(c.var.session.device, { store, address: asked.address, distance, fee });
    return success(c, "", { data: { store_type: "zu", fee, distance, notFoundTime2: false } });
  });

  return routes;
}

function wayTo({ latitude, longitude }: Store, lat?: string, lng?: string): number | undefined {
  // A missing coordinate becomes NaN just as an unreadable one does, and either makes the distance
  // undefined.
  const place = { lat: Number.parseFloat(lat ?? ""), lng: Number.parseFloat(lng ?? "") };
  if (Number.isNaN(place.lat) || Number.isNaN(place.lng)) return undefined;
  // While the map is switched off, new addresses lie at 0, 0, and the distance doesn't count.
  if (place.lat === 0 && place.lng === 0) return 1;
  return metresBetween({ lat: latitude, lng: longitude }, place);
}
