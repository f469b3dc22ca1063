import { hear } from "./service";

/** The links that open a place in the app. On a device: Firebase Dynamic Links. */
export const dynamicLinks = {
  /** Runs the listener for the link that the app was started through, and for each one that follows. */
  onLink(listener: (address: string) => void): void {
    hear("dynamicLinks", "link", listener);
  },
};
