import { JsonError, type JsonReader } from "~/core/JsonReader";
import { settings } from "~/core/settings";

/** These stand for their own translation where the store has no text of its own. */
export const SHIPPING_CONDITION_SHORT = "e_support_order_online_list_store";
export const SHIPPING_CONDITION_LONG = "e_shipping_fee_info_desc";

/** One store of the chain. */
export type Store = ReturnType<typeof readStore>;
export const readStore = (json: JsonReader) => {
  const regionID = json.int("regionID", 1);
  const regionThree = regionThreeOf(regionID);
  return {
    storeID: json.int("storeID", 0),
    siteCode: json.int("site_code", 0),
    name: json.text("name", ""),
    /** The store's name in analytics events. */
    nameTracking: json.text("name_tracking", ""),
    description: json.text("description", ""),
    openTime: json.text("openTime", ""),
    closeTime: json.text("closeTime", ""),
    lat: json.decimal("latitude"),
    lng: json.decimal("longtitude"),
    image: json.text("image", ""),
    address: json.text("address", ""),
    phoneNumber: json.text("phoneNumber", ""),
    activities: json.text("activities", ""),
    services: json.text("services", ""),
    hotline: json.text("hotline", settings.hotline),
    messageOffSaleOnline: json.text("messageOffSaleOnline", ""),
    shippingConditionShort: json.text("shippingConditionShort", SHIPPING_CONDITION_SHORT),
    shippingConditionLong: json.text("shippingConditionLong", SHIPPING_CONDITION_LONG),
    /** In dong. */
    freeShipTotalAmount: decimalText(json, "freeshipTotalAmount") ?? 200_000,
    /** In kilometres, like every distance here. */
    freeShipDistance: (decimalText(json, "freeshipDistance") ?? 10_000) / 1000,
    deliveryLimit: (decimalText(json, "deliveryLimited") ?? 20_000) / 1000,
    regionID,
    /** The tab of the store picker that shows the store: 1 north, 2 centre, 3 south. */
    regionThree,
    regionName: ["North", "Center", "South"][regionThree - 1],
    /** From the shopper's last known position, as the crow flies. */
    distance: undefined as number | undefined,
  };
};

function regionThreeOf(region: number): 1 | 2 | 3 {
  if ([1, 4, 6].includes(region)) return 1;
  return region === 2 ? 2 : 3;
}

function decimalText(json: JsonReader, key: string): number | undefined {
  const text = json.text(key, undefined);
  if (text === undefined) return undefined;
  if (text.trim() === "" || !Number.isFinite(Number(text)))
    throw new JsonError(`"${key}" is not a decimal number`);
  return Number(text);
}
