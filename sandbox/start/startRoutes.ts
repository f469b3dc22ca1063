/*
 * Answers what the app asks when it starts: registration, configuration, settings and remote
 * translations. Registration gives out a token and a client id; the routes for configuration and
 * settings then work with the device and member in the request's session. A saved setting changes
 * that device in place, so later answers that read its language or notifications follow it.
 */
import { Hono } from "hono";
import { failure, success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";
import { siteOf } from "../site/siteOf";
import { linkTerms } from "../site/termsRoutes";
import { createConfiguration } from "./remoteConfiguration";
import { remoteTexts } from "./remoteTexts";

/**
 * All six must arrive as text, but only uid may not be empty: an empty notificationToken still
 * passes.
 */
const DEVICE_FIELDS = [
  "uid",
  "name",
  "notificationToken",
  "api_version",
  "platform_name",
  "platform_version",
];

/** Registers the device, and tells it the remote configuration and translations. */
export function startRoutes({ devices, configuration }: SandboxState) {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/index/init", async c => {
    const form = await c.req.parseBody();
    // A missing field is undefined and an uploaded file is an object, so the type test refuses
    // both.
    const isComplete = DEVICE_FIELDS.every(name => typeof form[name] === "string");
    if (!isComplete || form.uid === "") return failure(c, "device_invalid");
    const { device, token } = devices.register();
    const registration = { apiversion: "1.0.0", token, apiclientid: device.clientId };
    c.status(201);
    return success(c, "register_successfully", registration);
  });

  routes.get("/api/index/appInit", c => {
    const isChecked = c.req.query("idm_check") === "1";
    // Both conditions are needed: a signed-in member who asks without idm_check=1 gets false.
    const token_valid = isChecked && c.var.session.member !== undefined;
    const language = languageOf(c);
    const branding_domain = new URL(siteOf.vi, c.req.url).href;
    const usual = createConfiguration(language, new URL(siteOf[language], c.req.url).href);
    // Later spreads win, so a key in configuration replaces the same key from createConfiguration.
    // The spread runs on each request, so a change to that object shows in the next answer.
    return success(c, { token_valid, branding_domain, ...usual, ...configuration });
  });

  routes.post("/api/index/updateSetting", async c => {
    const { setting } = await readBody(c, { setting: "object" });
    const { language, ...switches } = setting;
    // Strict comparison refuses true and "1". With no switches at all this holds, so a body with
    // only a language is accepted.
    const areSwitches = Object.values(switches).every(value => value === 0 || value === 1);
    // Both checks come before the first assignment, so a refused request leaves the device as it
    // was.
    if ((language !== "vi" && language !== "en") || !areSwitches) return failure(c, "setting_invalid");
    const { device } = c.var.session;
    device.language = language;
    // The numbers are kept as text, 1 as "1", and getSetting returns them so. Switches that the
    // request doesn't name keep their value.
    for (const [name, value] of Object.entries(switches)) device.notifications[name] = `${value}`;
    return success(c, "update_successfully");
  });

  routes.get("/api/index/getSetting", c => success(c, c.var.session.device.notifications));

  routes.post("/api/index/update-player-id", async c => {
    await readBody(c, { player_id: "text" });
    return success(c, "update_successfully");
  });

  for (const language of ["vi", "en"] as const) {
    routes.get(`/files/mobile-app/locale/remote_${language}.json`, c =>
      // The website lies here as well.
      c.json({ ...remoteTexts[language], ...linkTerms(language, c.req.url) }),
    );
  }

  return routes;
}
