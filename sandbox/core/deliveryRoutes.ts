import { Hono } from "hono";
import { streamSSE } from "hono/streaming";
import { readBody } from "./readBody";
import { BadRequest } from "./refuse";
import type { SandboxState } from "./SandboxState";

/** What each service that sends messages reports when one is tapped. */
const TAPS = { push: "push/click", engagement: "engagement/pushClick", "in-app": "engagement/inAppClick" };
const STATES = ["closed", "background", "open"] as const;

/** Sends pushes and links to the running app, which listens at `/sandbox/deliveries`. */
export function deliveryRoutes({ deliveries, pushes }: SandboxState) {
  const routes = new Hono();
  routes.onError((error, c) => {
    if (error instanceof BadRequest) return c.text(error.message, 400);
    throw error;
  });

  // A message with its "data" for the app, or a "launchUrl". Its "service" is the push service, unless named.
  routes.post("/sandbox/push", async c => {
    const push = await readBody(c, {
      state: "text",
      service: "text?",
      title: "text?",
      body: "text?",
      data: "object?",
      launchUrl: "text?",
    });
    const { data = {}, launchUrl, title = "My Zu!", body = "" } = push;
    const service = choose(Object.keys(TAPS) as (keyof typeof TAPS)[], push.service ?? "push");
    deliveries.send({
      state: choose(STATES, push.state),
      tap: { report: TAPS[service], value: service === "push" ? { data, launchUrl } : data },
      notice: { title, body },
    });
    if (service === "push") pushes.push(data);
    return c.body(null, 204);
  });

  // A dynamic link's address as "link", or what the attribution service has found out as "deepLink".
  routes.post("/sandbox/link", async c => {
    const { link, deepLink, ...body } = await readBody(c, {
      state: "text",
      link: "text?",
      deepLink: "object?",
    });
    if (!link === !deepLink) throw new BadRequest('Either a "link" or a "deepLink" is needed');
    const tap = link
      ? { report: "dynamicLinks/link", value: link }
      : { report: "attribution/deepLinking", value: { status: "FOUND", deepLink } };
    deliveries.send({ state: choose(STATES, body.state), tap });
    return c.body(null, 204);
  });

  routes.get("/sandbox/deliveries", c =>
    streamSSE(c, async stream => {
      const disconnect = deliveries.connect(delivery => stream.writeSSE({ data: JSON.stringify(delivery) }));
      await new Promise<void>(resolve => stream.onAbort(resolve));
      disconnect();
    }),
  );

  return routes;
}

function choose<T extends string>(choices: readonly T[], word: string): T {
  const choice = choices.find(it => it === word);
  if (!choice) throw new BadRequest(`"${word}" is none of ${choices.join(", ")}`);
  return choice;
}
