import { advertisingId } from "~/platform/advertisingId";
import { whenIdle } from "~/platform/idle";
import { http } from "../http";
import { settings } from "../settings";

const headers = { accept: "application/json", "Content-Type": "application/json" };

type GraphEvent = "fb_mobile_content_view" | "fb_mobile_add_to_cart" | "fb_mobile_purchase";

/** Tells the Graph API of products and their value in dong. Nobody waits for it, or learns that it failed. */
export async function logToGraph(eventName: GraphEvent, content: object[], value: number): Promise<void> {
  const { graphEndpoint, facebookAppId } = settings;
  if (!graphEndpoint) return;
  const body = JSON.stringify({
    event: "CUSTOM_APP_EVENTS",
    advertiser_id: advertisingId.value ?? null,
    advertiser_tracking_enabled: 1,
    application_tracking_enabled: 1,
    custom_events: [
      {
        _eventName: eventName,
        fb_content: JSON.stringify(content),
        fb_content_type: "product",
        _valueToSum: value,
        fb_currency: "VND",
      },
    ],
  });
  // What the shopper has just tapped comes first.
  await whenIdle();
  await http.post(`${graphEndpoint}/v13.0/${facebookAppId}/activities`, { headers, body }).catch(() => {});
}
