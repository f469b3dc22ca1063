import { GlobalConfig } from "~/core/GlobalConfig";
import type { JsonReader } from "~/core/JsonReader";
import { NotificationType } from "./NotificationType";

/** A message of the notification centre. */
export type NotificationItem = ReturnType<typeof readNotificationItem>;
export const readNotificationItem = (json: JsonReader) => {
  const addDataType = json.text("addDataType", "");
  const isOrder = addDataType.toLowerCase() === "linktopurchasehistory";
  return {
    ...readWords(json),
    id: json.int("id", undefined),
    type: isOrder ? NotificationType.order : NotificationType.promotion,
    orderId: json.int("orderId", undefined),
    /** What a tap sets off, with its two values. That of an order is its number and its step: "1234_3". */
    addDataType,
    addDataValue: json.text("addDataValue", ""),
    extraValue: json.text("extraValue", "0"),
    /** The back end may leave blanks in it. */
    image: json.text("image", "").replace(/[^\w/.:-]/g, ""),
    sendAfter: json.text("sendAfter", ""),
    viewed: json.value("hit") !== 0,
  };
};

/** An earlier step of an order. */
export type PreviousOrderNotification = ReturnType<typeof readPreviousOrderNotification>;
export const readPreviousOrderNotification = (json: JsonReader) => ({
  ...readWords(json),
  id: json.int("id"),
  createdAt: json.text("createdAt", ""),
});

/** Those of the app's language, or the others where they are missing. */
function readWords(json: JsonReader) {
  const endings = GlobalConfig.languageCode === "en" ? ["En", "Vi"] : ["Vi", "En"];
  const wordsOf = (name: string) =>
    endings.map(ending => json.text(`${name}${ending}`, "")).find(words => words !== "") ?? "";
  return { title: wordsOf("title"), /** It may be HTML. */ description: wordsOf("description") };
}
