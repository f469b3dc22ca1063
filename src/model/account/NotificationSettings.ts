/*
 * Turns flags held as text in JSON into plain booleans.
 */
import type { JsonReader } from "~/core/JsonReader";

/** Which news the shopper wants, and by which ways. */
export type NotificationSettings = ReturnType<typeof readNotificationSettings>;
/**
 * Only the text "1" counts as on; "0", the number 1 or a missing key gives false.
 */
export const readNotificationSettings = (json: JsonReader) => ({
  notification: json.value("notification") === "1",
  SMSMkt: json.value("SMSMkt") === "1",
  emailMkt: json.value("emailMkt") === "1",
  notiCoupon: json.value("notiCoupon") === "1",
  notiGame: json.value("notiGame") === "1",
  notiNews: json.value("notiNews") === "1",
});
