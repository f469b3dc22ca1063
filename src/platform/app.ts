import { App } from "@capacitor/app";

/** Ends the app. A browser closes only windows that a script opened, so there the page is emptied. */
export function exitApp(): void {
  void App.exitApp().catch(() => {
    window.close();
    location.replace("about:blank");
  });
}

/** Starts the app anew from what is stored: all that it holds is gone. */
export const reloadApp = () => location.reload();

/**
 * Runs the listener each time the app comes back to the foreground. Returns how to stop that. A question of the
 * phone's own over the app is no absence.
 */
export function onResume(listener: () => void): () => void {
  let wasAway = false;
  const handle = App.addListener("appStateChange", ({ isActive }) => {
    if (isActive && wasAway) listener();
    wasAway = !isActive;
  });
  return () => void handle.then(it => it.remove());
}

/** Runs the listener when the app goes out of sight: it may never come back. Returns how to stop that. */
export function onLeave(listener: () => void): () => void {
  const handle = App.addListener("appStateChange", ({ isActive }) => isActive || listener());
  return () => void handle.then(it => it.remove());
}

/** Runs the listener when the phone's back button is pressed. */
export function onBackButton(listener: () => void): void {
  void App.addListener("backButton", listener);
}

/** Opens an address outside the app: the store's page, a map, a phone call. */
export function openOutside(address: string): void {
  window.open(address, "_blank", "noopener");
}

/** Lets the shopper call a number. It may be written with blanks. */
export function callPhone(number: string): void {
  openOutside(`tel:${number.replaceAll(" ", "")}`);
}

/** Whether the shopper is looking at the app. */
export const isInFront = () => !document.hidden;
