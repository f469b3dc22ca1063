import { Capacitor } from "@capacitor/core";

/** Opens the app's page in the phone's settings, where its permissions are. A browser has none to open. */
export async function openAppSettings(): Promise<void> {
  if (!Capacitor.isNativePlatform()) return;
  // Few shoppers ever need it, so no start brings it along.
  const { AndroidSettings, NativeSettings } = await import("capacitor-native-settings");
  await NativeSettings.openAndroid({ option: AndroidSettings.ApplicationDetails });
}
