import { Capacitor } from "@capacitor/core";

/** Writes the phone's status bar in white: it stands on the red of the app's bars. */
export async function lightenStatusBar(): Promise<void> {
  if (!Capacitor.isNativePlatform()) return;
  const { StatusBar, Style } = await import("@capacitor/status-bar");
  await StatusBar.setStyle({ style: Style.Dark });
}
