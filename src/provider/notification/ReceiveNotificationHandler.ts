import { Announcement } from "~/core/events";
import { JsonReader } from "~/core/JsonReader";
import { wholeNumber } from "~/core/utility";
import { NotificationType } from "~/model/notification/NotificationType";

/** What a push message says that came while the app is open. */
export interface ReceiveNotificationItem {
  /** One of `NotificationType`. */
  type: number;
  orderId: number;
  /** How far the order is, from 0 (pending) to 5 (cancelled). */
  status: number;
  /** The voucher that was used in a shop, where the message names one. */
  o2oId: number | undefined;
}

const LAST_STATUS = 5;
const nothing = { orderId: 0, status: 0, o2oId: 0 };

/** Lets the open pages know of push messages, so that they show at once what has changed. */
export const ReceiveNotificationHandler = {
  onNewNotification: new Announcement<ReceiveNotificationItem>(),

  /** Fails where an order's message doesn't name the order. */
  notificationReceivedHandler(data: Record<string, unknown> = {}): void {
    const item = readItem(new JsonReader(data));
    if (item) void this.onNewNotification.announce(item);
  },
};

function readItem(data: JsonReader): ReceiveNotificationItem | undefined {
  if (data.keys.length === 0) return undefined;
  const parts = data.looseText("value", "").split("_");
  switch (data.looseText("type", "").toLowerCase()) {
    case "linktopurchasehistory":
      return parts.length === 2 ? readOrder(parts) : undefined;
    case "o2o":
      return parts.length > 2
        ? { ...nothing, type: NotificationType.O2O, o2oId: wholeNumber(parts[0]) }
        : undefined;
    default:
      return { ...nothing, type: NotificationType.promotion };
  }
}

function readOrder(parts: string[]): ReceiveNotificationItem {
  const [orderId, status] = parts.map(wholeNumber);
  if (orderId === undefined || status === undefined)
    throw new TypeError("the order or its status is no number");
  const isKnown = status >= 0 && status <= LAST_STATUS;
  return { ...nothing, type: NotificationType.order, orderId, status: isKnown ? status : 0 };
}
