/*
 * Lets a caller read and steer the sandbox over HTTP. The handlers work on the very objects from
 * which ordinary requests are answered, so a change counts from the next request on. A change is
 * confirmed with 204 and no body; input that names nothing known gets 400 with a plain text.
 */
import { Hono } from "hono";
import { describeProfile } from "../member/describeMember";
import type { Fault, Faults } from "./Faults";
import type { RequestList } from "./RequestList";
import type { SandboxState } from "./SandboxState";

interface Controlled {
  requests: RequestList;
  faults: Faults;
  state: SandboxState;
}

/** What a test or a developer tells the sandbox itself. */
export function controlRoutes({ requests, faults, state }: Controlled) {
  const routes = new Hono();

  routes.get("/sandbox/requests", c => c.json(requests.all()));

  routes.delete("/sandbox/requests", c => {
    requests.clear();
    return c.body(null, 204);
  });

  routes.post("/sandbox/faults", async c => {
    const fault: Fault = await c.req.json();
    if (typeof fault.path !== "string") return c.text('A fault needs a "path"', 400);
    // Without "times" the fault hits one request. Of several faults that fit a path, the one added
    // first is used up first.
    faults.add(fault);
    return c.body(null, 204);
  });

  routes.delete("/sandbox/faults", c => {
    faults.clear();
    return c.body(null, 204);
  });

  routes.patch("/sandbox/config", async c => {
    // Merges the top level only: { maintain: 1 } leaves other keys alone, but a nested object is
    // replaced as a whole. The object itself stays the same, so everyone who holds the state sees
    // the change.
    Object.assign(state.configuration, await c.req.json());
    return c.body(null, 204);
  });

  routes.get("/sandbox/messages", c => c.json(state.messages.all()));

  routes.post("/sandbox/sign-in", async c => {
    const { members, devices } = state;
    const { phone, language } = await c.req.json();
    const member = members.byPhone(phone);
    if (!member) return c.text(`Nobody has the number ${phone}`, 400);
    // The token that comes with the registration has no member, so it is passed over and a second
    // one is issued that carries the member. The answer holds no signature: the caller must sign
    // token and id itself.
    const { device } = devices.register();
    device.language = language;
    const registration = { apiclientid: device.clientId, token: devices.issueToken(device, member) };
    return c.json({ registration, username: member.username, profile: describeProfile(member) });
  });

  // What is known of every online order, the newest of each member first.
  routes.get("/sandbox/orders", c => c.json(state.orders.all()));

  // Takes an order to its next step.
  routes.post("/sandbox/move-order", async c => {
    const { order: id } = await c.req.json();
    const order = state.orders.find(order => order.id === id);
    if (!order) return c.text(`There is no order ${id}`, 400);
    state.orders.moveOn(order);
    return c.body(null, 204);
  });

  routes.post("/sandbox/expire-tokens", c => {
    // Without a member this ends every sign-in. The tokens are still found, but their sessions are
    // marked as over, so members are refused while guests go on as before.
    state.devices.signOut();
    return c.body(null, 204);
  });

  return routes;
}
