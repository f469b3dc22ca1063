import { analytics } from "~/platform/analytics";
import { attribution } from "~/platform/attribution";
import { GlobalConfig } from "../GlobalConfig";
import { checkoutEvents } from "./checkoutEvents";
import { codedEvents } from "./codedEvents";
import { homeEvents } from "./homeEvents";
import type { Values } from "./logToBoth";
import { memberEvents } from "./memberEvents";
import { productEvents } from "./productEvents";
import { shopEvents } from "./shopEvents";
import { storeEvents } from "./storeEvents";

/**
 * The one way by which a feature reports what the shopper does. Nothing here waits, and nothing fails its caller.
 * The events stand in files of their own, by feature.
 */
export const appAnalytics = {
  ...codedEvents,
  ...homeEvents,
  ...storeEvents,
  ...productEvents,
  ...shopEvents,
  ...checkoutEvents,
  ...memberEvents,

  /** An event of the analytics service alone. */
  logFirebase(eventName: string, parameters?: Values): void {
    analytics.logEvent(eventName, parameters);
  },

  setUserProperty(name: "logon" | "store_id", value: string): void {
    analytics.setUserProperty(name, value);
  },

  /** Tells the attribution service who the signed-in member is. */
  initForSetCustomerId(): void {
    const phone = GlobalConfig.userInfoLoyalty?.phone;
    if (phone) attribution.setCustomerUserId(phone);
  },
};
