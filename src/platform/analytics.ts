/*
 * Hands each analytics call on to the service module as a call name with one body object.
 */
import { tell } from "./service";

/** The analytics service. On a device: Firebase Analytics. */
export const analytics = {
  logEvent(name: string, parameters?: Record<string, unknown>): void {
    // Without parameters the key is left out, not sent as undefined.
    tell("analytics", "logEvent", parameters ? { name, parameters } : { name });
  },
  setUserProperty(name: string, value: string): void {
    tell("analytics", "setUserProperty", { name, value });
  },
  logScreenView(name: string): void {
    tell("analytics", "logScreenView", { name });
  },
};
