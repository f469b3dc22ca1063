/*
 * Counts a member's own orders at steps 1, 2 and 3 for the app. The sample orders give "2", "0"
 * and "1" at the start; pending, finished and cancelled ones are left out.
 */
import { Hono } from "hono";
import { success } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import type { SandboxState, SignedRequest } from "../core/SandboxState";

export function orderRoutes({ orders }: SandboxState) {
  const routes = new Hono<SignedRequest>();

  // The counters travel as text.
  routes.post("/api/order2/count-order", membersOnly, async c => {
    await readBody(c, { phone: "text?" });
    const count = (step: number) =>
      `${orders.of(c.var.member).filter(({ status }) => status === step).length}`;
    return success(c, { confirm: count(1), processing: count(2), delivering: count(3) });
  });

  return routes;
}
