/*
 * Builds the ids of coded events and sends each event to the analytics and attribution services,
 * then, under conditions, a copy to the back end. Loyalty and screen events share `logBehaviour`,
 * whose copy depends on the configuration; game events build their own copy, which depends on the
 * form of their code. The copies aren't awaited, so callers go on at once.
 */
import { analytics } from "~/platform/analytics";
import { attribution } from "~/platform/attribution";
import { currentStore } from "../currentStore";
import { GlobalConfig } from "../GlobalConfig";
import { addTracking } from "./addTracking";
import type { LoyaltyEvents, ScreenEvents } from "./eventCodes";
import { dotted, type Values } from "./logToBoth";

/**
 * The dots belong to the values, since the id is joined without any: "home" and "004" give
 * "02.0001.004".
 */
const SCREEN_CODES: Record<string, string | undefined> = {
  home: ".0001.",
  product_detail: ".0002.",
  category: ".0003.",
  brand_store: ".0004.",
  flash_sale: ".0005.",
  vendor_page: ".0006.",
  voucher_page: ".0007.",
  campaign_page: ".0008.",
  search_page: ".0009.",
  cart_page: ".0010.",
  favorite_page: ".0011.",
  quick_view_product: ".0012.",
  newsfeed: ".0013.",
  quick_ecommerce: ".0014.",
  quick_ecommerce_vendor_page: ".0015.",
  quick_ecommerce_cate_detail: ".0016.",
};
const OTHER_SCREEN = "9999";

/** The events that carry a code. A copy of each goes to the back end. */
export const codedEvents = {
  /** An event of the loyalty features. */
  logLoyaltyNewEventSystem<C extends keyof LoyaltyEvents>(
    code: C,
    eventName: LoyaltyEvents[C],
    metadata: Values = {},
  ): void {
    if (!code) return;
    logBehaviour(eventName, `02.${code}`, metadata, null, currentStore.findCurrentStore()?.siteCode);
  },

  /** An event that tells the screen on which it happened. */
  logNewEventSystem<C extends keyof ScreenEvents>(
    code: C,
    eventName: ScreenEvents[C],
    screen: string | undefined,
    metadata: Values = {},
  ): void {
    // Without a screen there is no id to build, so the event is dropped for the services too.
    if (!code || !screen) return;
    const eventId = `02${SCREEN_CODES[screen] ?? OTHER_SCREEN}${code}`;
    logBehaviour(eventName, eventId, metadata, screen, currentStore.findCurrentOrLastStore()?.siteCode);
  },

  /** An event of a game, a pop-up or a banner. */
  logNewEventGame(eventName: string, code: string, objectId: number, objectName: string): void {
    const eventId = dotted(code);
    const values = { event_name: eventName, event_id: eventId, object_id: objectId };
    // The analytics name has underscores for dots, while the attribution name keeps the code as
    // given: "21.003" gives `banner_21_003` and `banner_21.003`.
    analytics.logEvent(`${objectName}_${code.replaceAll(".", "_")}`, values);
    attribution.logEvent(`${objectName}_${code}`, values);

    const parts = code.split(".");
    // Only a code of exactly two parts is copied, its first part serving as the tracking name.
    if (parts.length !== 2) return;
    void addTracking({
      phone: GlobalConfig.userInfoLoyalty?.phone ?? null,
      tracking_type: 1,
      tracking_name: parts[0],
      event_name: eventId,
      event_type: eventName + eventId,
      event_value: eventId,
    });
  },
};

function logBehaviour(
  eventName: string,
  eventId: string,
  metadata: Values,
  screen: string | null,
  siteCode: number | undefined,
): void {
  const event = { event_name: eventName, event_id: eventId };
  // The analytics service gets the metadata as JSON text, the attribution service as an object.
  analytics.logEvent(eventName, { ...event, metadata: JSON.stringify(metadata) });
  attribution.logEvent(eventName, { ...event, metadata });

  // Until the configuration has come, no copy is sent, and none is kept for later.
  if (!GlobalConfig.appInfo || GlobalConfig.appInfo.disableAppTracking) return;
  void addTracking({
    phone: GlobalConfig.userInfoLoyalty?.phone ?? "",
    site_code: siteCode ?? null,
    tracking_type: 5,
    tracking_name: screen,
    event_name: eventName,
    event_type: "user_behavior",
    event_value: eventId,
    metadata: JSON.stringify(metadata),
  });
}
