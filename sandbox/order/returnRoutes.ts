/*
 * Checks a request to return an order and remembers the order's number, so that a second request
 * for it is refused. The first fault found is the only one answered.
 */
import { Hono } from "hono";
import { failure, success } from "../core/envelopes";
import { noEndedSession } from "../core/membersOnly";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { stores } from "../store/stores";
import { FINISHED } from "./Orders";

const MOST_PHOTOS = 3;

/** Takes back what members aren't content with. */
export function returnRoutes({ orders }: SandboxState) {
  const routes = new Hono<SignedRequest>();
  const requested = new Set<string>();

  routes.post("/api/order/request-returning", noEndedSession, async c => {
    const form = await c.req.parseBody({ all: true });
    const { phone, title, content, storeId, orderId } = form;
    // One photo, several or none: flat() makes a list of them in each case.
    const photos = [form["image[]"] ?? []].flat();
    const order = orders.find(({ id }) => `${id}` === orderId);
    // The order matters: an unknown order also fails the status test, but error_order comes first.
    const faults: [boolean, string][] = [
      [!/^0\d{9}$/.test(`${phone}`), "error_phone"],
      [!title, "error_title"],
      [!content, "error_content"],
      [stores.every(({ id }) => `${id}` !== storeId), "error_store"],
      [!order, "error_order"],
      [order?.status !== FINISHED, "error_order_not_cancel"],
      [requested.has(`${orderId}`), "error_requested"],
      [photos.length > MOST_PHOTOS, "error_image_number"],
    ];
    const fault = faults.find(([isFault]) => isFault);
    if (fault) return failure(c, fault[1]);
    // Noted only after all checks have passed, so a refused request can be sent again.
    requested.add(`${orderId}`);
    return success(c, "request_successfully");
  });

  return routes;
}
