import { type Browser, type BrowserContextOptions, chromium, type Page } from "playwright";
import { afterAll, beforeAll, beforeEach, inject, onTestFinished } from "vitest";
import { createControls } from "../sandbox/controls";
import { chromiumOptions, phone } from "../scripts/chromium.mjs";
import { stored } from "../src/platform/__mocks__/preferences";
import { fillPhone, type PhoneOptions } from "../src/testing/fillPhone";
import type { AndroidPhone } from "./AndroidPhone";

interface AppOptions extends PhoneOptions {
  /** Opens the app as it is right after its installation. */
  firstLaunch?: boolean;
  /** How large its screen is, and what the keyboard leaves of it, where that isn't a usual phone. */
  size?: Pick<BrowserContextOptions, "screen" | "viewport">;
  /** The phone that it is installed on. Without one, it runs in a browser. */
  installedOn?: AndroidPhone;
}

const address = inject("app");
let browser: Browser;
/** The name of this test's sandbox, which its phones and its controls bring as a cookie. */
let name: string;

beforeAll(async () => {
  browser = await chromium.launch(chromiumOptions());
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

/** Goes from the first page of the sign-in to its end. */
export async function signIn(page: Page): Promise<void> {
  await page.getByLabel("Số điện thoại").fill("0912345678");
  await page.getByRole("button", { name: "Tiếp tục" }).click();
  await page.getByLabel("Mã PIN").pressSequentially("258013");
  await page.getByRole("button", { name: "Đăng nhập", exact: true }).click();
}

/**
 * Opens the app on a phone of its own. An error that the app didn't catch fails the test, and so does a request for what
 * isn't there.
 */
export async function openApp({
  firstLaunch,
  size,
  installedOn,
  ...phoneOptions
}: AppOptions = {}): Promise<Page> {
  stored.clear();
  if (!firstLaunch) await fillPhone(phoneOptions, sandbox);
  const preferences = new Map([...stored].map(([key, value]) => [key, JSON.stringify(value)]));
  const localStorage = [...preferences].map(([key, value]) => ({ name: `CapacitorStorage.${key}`, value }));
  const context = await browser.newContext({
    baseURL: address,
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    ...phone,
    ...size,
    storageState: { cookies: [], origins: installedOn ? [] : [{ origin: address, localStorage }] },
  });
  await context.addCookies([{ name: "sandbox", value: name, url: address }]);
  await installedOn?.surround(context, preferences);
  const page = await context.newPage();
  const errors: Error[] = [];
  page.on("pageerror", error => errors.push(error));
  page.on("response", response => {
    if (response.status() === 404) errors.push(new Error(`not found: ${response.url()}`));
  });
  onTestFinished(async () => {
    await context.close();
    if (errors.length > 0) throw errors[0];
  });
  await page.goto("/");
  return page;
}
