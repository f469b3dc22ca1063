import { Capacitor } from "@capacitor/core";

/** Whether the app has a page in the phone's settings. In a browser, it can't open any. */
export const hasAppSettings = () => Capacitor.isNativePlatform();

/** Opens the app's page in the phone's settings, where its permissions are. */
export async function openAppSettings(): Promise<void> {
  // Few shoppers ever need it, so no start brings it along.
  const { AndroidSettings, NativeSettings } = await import("capacitor-native-settings");
  await NativeSettings.openAndroid({ option: AndroidSettings.ApplicationDetails });
}
