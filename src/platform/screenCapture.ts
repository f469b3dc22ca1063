import { Capacitor } from "@capacitor/core";

/** How many pages ask for it: one may close after the next has opened. */
let pages = 0;

/** Has the phone refuse screenshots and recordings of the app, until every page that asked for it lets go. */
export async function enablePreventScreenShortCapture(isOn: boolean): Promise<void> {
  pages += isOn ? 1 : -1;
  if (!Capacitor.isNativePlatform()) return;
  const { PrivacyScreen } = await import("@capacitor/privacy-screen");
  await (pages > 0 ? PrivacyScreen.enable() : PrivacyScreen.disable());
}
