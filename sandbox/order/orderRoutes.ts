import { Hono } from "hono";
import { success } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import type { SignedRequest } from "../core/SandboxState";

export function orderRoutes() {
  const routes = new Hono<SignedRequest>();

  // Nobody can order yet, so nothing is under way. The counters travel as text.
  routes.post("/api/order2/count-order", membersOnly, async c => {
    await readBody(c, { phone: "text?" });
    return success(c, { confirm: "0", processing: "0", delivering: "0" });
  });

  return routes;
}
