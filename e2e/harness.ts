import { type Browser, chromium, type Page } from "playwright";
import { afterAll, beforeAll, beforeEach, inject, onTestFinished } from "vitest";
import { createControls } from "../sandbox/controls";
import { promotions } from "../sandbox/home/promotions";
import { findChromium } from "../scripts/chromium.mjs";
import { stored } from "../src/platform/__mocks__/preferences";
import { keepSignIn } from "../src/testing/keepSignIn";

interface AppOptions {
  /** The phone number of the sandbox's member who is signed in. */
  member?: string;
  /** Opens the app as it is right after its installation. */
  firstLaunch?: boolean;
  language?: "vi" | "en";
  /** Lets promotions pop up. Other phones have seen them all. */
  promotions?: boolean;
  /** Where the phone is, unless its owner refuses to tell. */
  location?: { latitude: number; longitude: number } | "refused";
}

const saigon = { latitude: 10.7769, longitude: 106.7009 };

const address = inject("app");
let browser: Browser;
/** The name of this test's sandbox, which its phones and its controls bring as a cookie. */
let name: string;

beforeAll(async () => {
  browser = await chromium.launch({ executablePath: findChromium() });
});

beforeEach(() => {
  name = crypto.randomUUID();
});

afterAll(() => browser?.close());

/** The back ends of this test, which no other one shares. */
export const sandbox = createControls((path, request) => {
  const headers = { ...request.headers, Cookie: `sandbox=${name}` };
  return fetch(address + path, { ...request, headers });
});

/** Opens the app on a phone of its own. An error that the app didn't catch fails the test. */
export async function openApp(options: AppOptions = {}): Promise<Page> {
  const { firstLaunch, language, location = saigon, member } = options;
  stored.clear();
  if (!firstLaunch) stored.set("is_first_run", false).set("zuvemo_first_time_open", 1);
  if (!options.promotions)
    for (const { id, repeat } of promotions) stored.set(`zuvemo_popup_spam${id}`, repeat);
  if (language) stored.set("language_code", language);
  if (member) await keepSignIn(member, sandbox);

  const preferences = [...stored].map(([key, value]) => ({
    name: `CapacitorStorage.${key}`,
    value: JSON.stringify(value),
  }));
  const context = await browser.newContext({
    baseURL: address,
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: "vi-VN",
    timezoneId: "Asia/Ho_Chi_Minh",
    storageState: { cookies: [], origins: [{ origin: address, localStorage: preferences }] },
    ...(location !== "refused" && { geolocation: location, permissions: ["geolocation"] }),
  });
  await context.addCookies([{ name: "sandbox", value: name, url: address }]);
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
