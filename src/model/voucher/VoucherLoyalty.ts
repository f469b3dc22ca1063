import type { JsonReader } from "~/core/JsonReader";
import { settings } from "~/core/settings";
import { parseListString } from "~/core/utility";

/**
 * What a voucher is: one for the products of a brand, a gift voucher, one for the delivery, or one of the loyalty
 * programme, for which Zu! may pay.
 */
export type VouchersType = "Voucher" | "PMH" | "Delivery" | "FunderZuLoyalty" | "Loyalty";

/** A voucher, whoever gives it: the loyalty programme, the cart or the shop. */
export type VoucherLoyalty = ReturnType<typeof readVoucherLoyalty>;
export const readVoucherLoyalty = (json: JsonReader, vouchersType = typeOf(json)) => {
  const thumbnail = imageUrl(json.text("thumbnail", ""));
  return {
    vouchersType,
    id: json.int("id", undefined),
    /** Names it to the cart, where it has one. */
    code: json.text("code", ""),
    name: json.text("name", "Voucher name"),
    title: json.text("title", ""),
    titleSort: json.text("titleSort", ""),
    partners: json.text("partners", ""),
    description: json.text("description", ""),
    conditionVoucher: json.text("conditionVoucher", ""),
    conditionImageList: parseListString(json.value("conditionImageList")),
    thumbnail,
    logo: json.text("logo", thumbnail),
    startDate: readDate(json, "startDate"),
    endDate: readDate(json, "endDate"),
    /** What the cart must cost at least, in dong. */
    total: json.looseInt("total"),
    /** What it takes off: an amount in dong, or a part of the price. */
    discount: json.looseInt("discount"),
    percent: json.looseInt("percent"),
    discountAmount: json.looseInt("discountAmount"),
    /** The most that a part of the price comes to, in dong. */
    cap: json.value("capPercent") === 1 ? json.looseInt("capValue") : undefined,
    used: json.int("used", 0),
    /** How often it can be used. */
    limit: vouchersType === "PMH" ? readLimitPmh(json) : json.int("limitVoucher", 0),
    outOfPublish: json.value("out_of_publish") === 1,
    disabled: json.int("disabled", 0),
    display: json.looseInt("display"),
    isSaved: json.value("saved") === 1,
    /** What the till scans. */
    vllCode: json.text("vllCode", ""),
    /** Where it can be used: 0 online, 1 online and in shops, everything else in shops. */
    o2o: json.int("o2o", 0),
    /** Not 0 for what the loyalty programme gives. */
    campaignId: json.int("campaignId", 0),
    /** What it costs, in points. */
    quillPoint: json.int("quillPoint", 0),
    /** When the member got it. */
    dateCreated: readDate(json, "dateCreated"),
    brands: json.text("brands", ""),
    /** The ways of delivery for which it holds; none where it holds for all. */
    deliveryList: readDeliveryList(json),
    /** The code for which points were exchanged. */
    tokenInfo: readTokenInfo(json.object("tokenInfo", undefined)),
  };
};

const readTokenInfo = (json: JsonReader | undefined) =>
  json && {
    token: json.text("token", ""),
    validFrom: convertDate(json.text("validFrom", "")),
    validTo: convertDate(json.text("validTo", "")),
    /** "USED" once it is. */
    status: json.text("status", ""),
  };

function typeOf(json: JsonReader): VouchersType {
  if (json.int("campaignId", 0) !== 0) {
    return json.values("funders").includes("ZU") ? "FunderZuLoyalty" : "Loyalty";
  }
  const type = json.value("type");
  if (type === 1) return "Voucher";
  return type === 2 ? "PMH" : "Delivery";
}

/** The shop's back end gives a date as a text, or an object around it. */
function readDate(json: JsonReader, key: string): string {
  const isObject = json.value(key) instanceof Object;
  return convertDate(isObject ? json.object(key).text("date", "") : json.text(key, ""));
}

/** A date as it is written, without the zone: 2024-05-01 10:00:00. Such texts can be compared. */
const convertDate = (date: string) => date.split("+")[0].replaceAll("T", " ");

/** The address of a picture that is given as a path. */
function imageUrl(path: string): string {
  if (path.trim() === "" || path.startsWith("http")) return path.trim();
  return settings.endpoint + path.replace(/[^\w/.-]/g, "");
}

const readLimitPmh = (json: JsonReader) => (json.value("limitPmh") === "" ? 0 : json.int("limitPmh", 0));

function readDeliveryList(json: JsonReader): string[] {
  const codes: unknown = JSON.parse(json.text("deliveryList", "[]") || "[]");
  return Array.isArray(codes) ? codes.map(String) : [];
}
