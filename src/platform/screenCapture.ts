import { Capacitor } from "@capacitor/core";

/** Has the phone refuse screenshots and recordings of the app, or no longer. */
export async function enablePreventScreenShortCapture(isOn: boolean): Promise<void> {
  if (!Capacitor.isNativePlatform()) return;
  const { PrivacyScreen } = await import("@capacitor/privacy-screen");
  await (isOn ? PrivacyScreen.enable() : PrivacyScreen.disable());
}
