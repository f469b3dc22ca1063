import { type Browser, chromium, type Page } from "playwright";
import { type PreviewServer, preview } from "vite";
import { afterAll, beforeAll, beforeEach, inject, onTestFinished } from "vitest";
import type { Fault } from "../sandbox/core/Faults";
import type { Message } from "../sandbox/core/Messages";
import type { ReceivedRequest } from "../sandbox/core/RequestList";
import { promotions } from "../sandbox/home/promotions";
import { findChromium } from "../scripts/chromium.mjs";

interface AppOptions {
  /** Opens the app as it is right after its installation. */
  firstLaunch?: boolean;
  language?: "vi" | "en";
  /** Lets promotions pop up. Other phones have seen them all. */
  promotions?: boolean;
  /** Where the phone is, unless its owner refuses to tell. */
  location?: { latitude: number; longitude: number } | "refused";
}

const saigon = { latitude: 10.7769, longitude: 106.7009 };

const seenPromotions = Object.fromEntries(
  promotions.map(({ id, repeat }) => [`zuvemo_popup_spam${id}`, repeat]),
);

let server: PreviewServer;
let browser: Browser;
let address: string;

// Each file of roads has a back end of its own, so that files run side by side.
beforeAll(async () => {
  server = await preview({ logLevel: "warn", build: { outDir: inject("app") }, preview: { port: 0 } });
  address = new URL(server.resolvedUrls?.local[0] ?? "").origin;
  browser = await chromium.launch({ executablePath: findChromium() });
});

beforeEach(() => control("POST", "reset"));

afterAll(async () => {
  await browser?.close();
  await server?.close();
});

/** Opens the app on a phone of its own. An error that the app didn't catch fails the test. */
export async function openApp(options: AppOptions = {}): Promise<Page> {
  const { firstLaunch = false, language, location = saigon } = options;
  const stored: Record<string, unknown> = options.promotions ? {} : { ...seenPromotions };
  if (!firstLaunch) Object.assign(stored, { is_first_run: false, zuvemo_first_time_open: 1 });
  if (language) stored.language_code = language;

  const context = await browser.newContext({
    baseURL: address,
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: "vi-VN",
    timezoneId: "Asia/Ho_Chi_Minh",
    storageState: { cookies: [], origins: [{ origin: address, localStorage: asPreferences(stored) }] },
    ...(location !== "refused" && { geolocation: location, permissions: ["geolocation"] }),
  });
  const page = await context.newPage();
  const errors: Error[] = [];
  page.on("pageerror", error => errors.push(error));
  onTestFinished(async () => {
    await context.close();
    if (errors.length > 0) throw errors[0];
  });
  await page.goto("/");
  return page;
}

/** What a test tells the back end, and learns from it. */
export const sandbox = {
  /** Makes the next requests to a path go wrong. */
  fail: (fault: Fault) => control("POST", "faults", fault),

  /** Changes what the app is told at its start. */
  configure: (configuration: Record<string, unknown>) => control("PATCH", "config", configuration),

  /** Ends what `fail` began. */
  heal: () => control("DELETE", "faults"),

  /** Sends a push. Unless told otherwise, the shopper taps it at once, and the app comes back with it. */
  push: (data: Record<string, string>, how: Record<string, string> = {}) =>
    control("POST", "push", { state: "background", data, ...how }),

  /** The shopper follows a link into the app. */
  link: (link: string, state: "closed" | "background") => control("POST", "link", { state, link }),

  /** Every member's token expires now. */
  expireTokens: () => control("POST", "expire-tokens"),

  /** What the back end has sent last, by SMS or e-mail. */
  async lastMessage(): Promise<Message> {
    const messages: Message[] = await (await control("GET", "messages")).json();
    return messages[0];
  },

  /** The requests to a path that have come in during this test. */
  async requests(path: string): Promise<ReceivedRequest[]> {
    const response = await control("GET", "requests");
    const received: ReceivedRequest[] = await response.json();
    return received.filter(request => request.path.startsWith(path));
  },
};

async function control(method: string, path: string, body?: unknown): Promise<Response> {
  const response = await fetch(`${address}/sandbox/${path}`, {
    method,
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`The sandbox refused ${path}: ${await response.text()}`);
  return response;
}

function asPreferences(values: Record<string, unknown>) {
  return Object.entries(values).map(([key, value]) => ({
    name: `CapacitorStorage.${key}`,
    value: JSON.stringify(value),
  }));
}
