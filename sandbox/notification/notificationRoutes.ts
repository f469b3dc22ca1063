import { Hono } from "hono";
import { success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import type { SignedRequest } from "../core/SandboxState";

export function notificationRoutes() {
  const routes = new Hono<SignedRequest>();

  // Two promotions for everybody, and an order's last step for who has ordered. The numbers travel as text.
  routes.post("/api/notifications/get-number-total", async c => {
    await readBody(c, { tags: "object" });
    const orders = c.var.session.member?.lastOrderStoreId ? 1 : 0;
    return success(c, { total: `${2 + orders}`, promotion: "2", update_order: `${orders}` });
  });

  return routes;
}
