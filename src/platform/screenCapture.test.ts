/*
 * Checks that protection is counted per page, not switched. The count lives in the module and
 * starts at 0, so the calls must balance.
 */
import { PrivacyScreen } from "@capacitor/privacy-screen";
import { expect, test, vi } from "vitest";
import { enablePreventScreenShortCapture } from "./screenCapture";

vi.mock("@capacitor/core", () => ({ Capacitor: { isNativePlatform: () => true } }));
vi.mock("@capacitor/privacy-screen", () => ({ PrivacyScreen: { enable: vi.fn(), disable: vi.fn() } }));

test("a page that closes leaves the next one protected", async () => {
  await enablePreventScreenShortCapture(true);
  await enablePreventScreenShortCapture(true);
  // Two pages asked and one let go: the count goes 1, 2, 1, so protection is enabled again, not
  // lifted.
  await enablePreventScreenShortCapture(false);
  expect(PrivacyScreen.enable).toHaveBeenCalled();
  expect(PrivacyScreen.disable).not.toHaveBeenCalled();
  await enablePreventScreenShortCapture(false);
  expect(PrivacyScreen.disable).toHaveBeenCalledOnce();
});
