import { Capacitor, registerPlugin } from "@capacitor/core";

interface OtherApps {
  addListener(event: "missing", listener: () => void): Promise<unknown>;
}

/** Runs the listener when a link leads to another app that the phone doesn't have, also one on a page of the web. */
export function onMissingApp(listener: () => void): void {
  if (!Capacitor.isPluginAvailable("OtherApps")) return;
  void registerPlugin<OtherApps>("OtherApps").addListener("missing", listener);
}
