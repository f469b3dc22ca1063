import { Hono } from "hono";
import { day } from "../core/day";
import { success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import type { SignedRequest } from "../core/SandboxState";
import { productsAt } from "../product/products";

/** How far away from a store the fast delivery goes, in kilometres. */
export const FAST_DELIVERY_KM = 7;

export function checkoutRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/order2/hour-delivery", async c => {
    const { sitecode } = await readBody(c, { sitecode: "number" });
    const isOn = productsAt(sitecode).length > 0;
    return success(c, {
      hour_delivery: {
        type: 2,
        fee: 5000,
        fee_1h: 15_000,
        total_money_apply: 200_000,
        max_distance: FAST_DELIVERY_KM,
        date: [{ day: day(0), time_range: [] }],
      },
      status: isOn ? 1 : 0,
      error: isOn ? "" : "inactive_hour_delivery",
      // Tells when it is on again.
      time_apply: isOn ? "" : "8:00-19:00",
    });
  });

  return routes;
}
