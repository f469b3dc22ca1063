import { Hono } from "hono";
import { success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import type { SandboxState, SignedRequest } from "../core/SandboxState";

export function notificationRoutes({ pushes }: SandboxState) {
  const routes = new Hono<SignedRequest>();

  // Two promotions for everybody, an order's last step for who has ordered, and what was pushed since. The numbers
  // travel as text.
  routes.post("/api/notifications/get-number-total", async c => {
    await readBody(c, { tags: "object" });
    const pushedOrders = pushes.filter(({ type }) => type === "linktopurchasehistory").length;
    const orders = pushedOrders + (c.var.session.member?.lastOrderStoreId ? 1 : 0);
    const promotions = 2 + pushes.length - pushedOrders;
    return success(c, {
      total: `${promotions + orders}`,
      promotion: `${promotions}`,
      update_order: `${orders}`,
    });
  });

  return routes;
}
