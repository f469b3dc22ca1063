import { JsonError, type JsonReader } from "~/core/JsonReader";
import { settings } from "~/core/settings";

/** These stand for their own translation where the store has no text of its own. */
export const SHIPPING_CONDITION_SHORT = "e_support_order_online_list_store";
export const SHIPPING_CONDITION_LONG = "e_shipping_fee_info_desc";

/** One store of the chain. */
export class Store {
  readonly storeID: number;
  readonly siteCode: number;
  readonly regionID: number;
  readonly name: string;
  /** The store's name in analytics events. */
  readonly nameTracking: string;
  readonly description: string;
  readonly openTime: string;
  readonly closeTime: string;
  readonly lat: number;
  readonly lng: number;
  readonly image: string;
  readonly address: string;
  readonly phoneNumber: string;
  readonly activities: string;
  readonly services: string;
  readonly hotline: string;
  readonly messageOffSaleOnline: string;
  readonly shippingConditionShort: string;
  readonly shippingConditionLong: string;
  /** In dong. */
  readonly freeShipTotalAmount: number;
  /** In kilometres, like every distance here. */
  readonly freeShipDistance: number;
  readonly deliveryLimit: number;
  /** From the shopper's last known position, as the crow flies. */
  readonly distance?: number;

  constructor(json: JsonReader) {
    this.storeID = json.int("storeID", 0);
    this.siteCode = json.int("site_code", 0);
    this.regionID = json.int("regionID", 1);
    this.name = json.text("name", "");
    this.nameTracking = json.text("name_tracking", "");
    this.description = json.text("description", "");
    this.openTime = json.text("openTime", "");
    this.closeTime = json.text("closeTime", "");
    this.lat = json.decimal("latitude");
    this.lng = json.decimal("longtitude");
    this.image = json.text("image", "");
    this.address = json.text("address", "");
    this.phoneNumber = json.text("phoneNumber", "");
    this.activities = json.text("activities", "");
    this.services = json.text("services", "");
    this.hotline = json.text("hotline", settings.hotline);
    this.messageOffSaleOnline = json.text("messageOffSaleOnline", "");
    this.shippingConditionShort = json.text("shippingConditionShort", SHIPPING_CONDITION_SHORT);
    this.shippingConditionLong = json.text("shippingConditionLong", SHIPPING_CONDITION_LONG);
    this.freeShipTotalAmount = decimalText(json, "freeshipTotalAmount") ?? 200_000;
    this.freeShipDistance = (decimalText(json, "freeshipDistance") ?? 10_000) / 1000;
    this.deliveryLimit = (decimalText(json, "deliveryLimited") ?? 20_000) / 1000;
  }

  /** The tab of the store picker that shows the store: 1 north, 2 centre, 3 south. */
  get regionThree(): 1 | 2 | 3 {
    if ([1, 4, 6].includes(this.regionID)) return 1;
    return this.regionID === 2 ? 2 : 3;
  }

  get regionName(): string {
    return ["North", "Center", "South"][this.regionThree - 1];
  }

  withDistance(distance: number): Store {
    return Object.assign(Object.create(Store.prototype), this, { distance });
  }
}

function decimalText(json: JsonReader, key: string): number | undefined {
  const text = json.text(key, undefined);
  if (text === undefined) return undefined;
  if (text.trim() === "" || !Number.isFinite(Number(text)))
    throw new JsonError(`"${key}" is not a decimal number`);
  return Number(text);
}
