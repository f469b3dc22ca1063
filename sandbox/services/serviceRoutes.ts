/*
 * Takes the app's reports on crashes, events, errors and invitations and answers each with a fixed
 * success. Apart from the crash route, the handlers pass the body through readBody with the fields
 * they expect and drop the result; nothing is kept here.
 */
import { Hono } from "hono";
import { loyaltySuccess, success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import type { SignedRequest } from "../core/SandboxState";

/** Whom the app reports to in a form of their own. They only receive; `GET /sandbox/requests` tells what. */
export function serviceRoutes() {
  const routes = new Hono<SignedRequest>();

  // Any method and any path below crash gets an empty object, and the body is not read.
  routes.all("/services/crash/*", c => c.json({}));

  routes.post("/services/graph/v13.0/:app/activities", async c => {
    await readBody(c, {
      event: "text",
      advertiser_id: "text?",
      advertiser_tracking_enabled: "number",
      application_tracking_enabled: "number",
      custom_events: "list",
    });
    // A bare object, without the envelope that the routes below answer with.
    return c.json({ success: true });
  });

  routes.post("/api/tracking/add", async c => {
    await readBody(c, {
      phone: "text?",
      tracking_type: "number",
      tracking_name: "text?",
      event_name: "text",
      event_type: "text",
      event_value: "text",
      metadata: "text?",
    });
    return success(c, "add_successfully");
  });

  routes.post("/api/loyalty/user-profile/log-tracing", async c => {
    await readBody(c, { requestId: "text", actionName: "text", error: "object", tracing: "text" });
    return loyaltySuccess(c);
  });

  routes.post("/api/game/gameinvite/index", async c => {
    await readBody(c, { appsflyer_uid: "text", af_referrer_uid: "text", share_link: "text", type: "number" });
    return success(c, "validate_successfully");
  });

  return routes;
}
