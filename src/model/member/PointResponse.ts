import type { JsonReader } from "~/core/JsonReader";

/** The member's points balance. */
export type PointResponse = ReturnType<typeof readPointResponse>;
export const readPointResponse = (json: JsonReader) => {
  const available = json.object("availablePoints", undefined);
  return {
    accountId: json.text("accountId", undefined),
    point: json.int("point", undefined),
    totalVouchers: json.int("totalVouchers", undefined),
    /** The points that expire next, and when. */
    points: available ? available.int("points", undefined) : 0,
    validTo: available ? available.text("validTo", undefined) : "",
    /** The least that can be spent at once. */
    minimumPoints: json.int("minimumPoints", undefined),
    /** Whether the programme takes the member in the current store. Where it doesn't, it says why. */
    loyaltyApproved: json.bool("loyaltyApproved", true),
    popup: { vi: readPopup(json, "vi"), en: readPopup(json, "en") },
  };
};

/** Something else in its place costs nobody the balance. */
const partOf = (json: JsonReader | undefined, key: string) =>
  json?.value(key) instanceof Object ? json.object(key) : undefined;

const readPopup = (json: JsonReader, language: "vi" | "en") => {
  const popup = partOf(partOf(json, "popup"), language);
  return { title: popup?.text("title", "") ?? "", message: popup?.text("message", "") ?? "" };
};
