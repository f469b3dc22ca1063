import { Capacitor } from "@capacitor/core";
import { AndroidSettings, NativeSettings } from "capacitor-native-settings";

/** Opens the app's page in the phone's settings, where its permissions are. A browser has none to open. */
export function openAppSettings(): void {
  if (Capacitor.isNativePlatform()) {
    void NativeSettings.openAndroid({ option: AndroidSettings.ApplicationDetails });
  }
}
