import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { mainApi } from "~/core/mainApi";
import {
  type NotificationItem,
  type PreviousOrderNotification,
  readNotificationItem,
  readPreviousOrderNotification,
} from "~/model/notification/NotificationItem";
import { NotificationType } from "~/model/notification/NotificationType";
import type { Page } from "~/ui/list/PagedSource";

const asDevice = { as: "secure" } as const;

/** What the chain has sent to the device and its member. */
export const NotificationRepository = {
  /** How many notifications are unread. */
  getNewTotalNumberNotifications(): Promise<number | undefined> {
    return mainApi.post(
      "notifications/get-number-total",
      () => ({ tags: userInformationMap() }),
      answer => answer.object("message").looseInt("total"),
      asDevice,
    );
  },

  fetchNotifications(type: number, page: number): Promise<Page<NotificationItem> | undefined> {
    const isOrder = type === NotificationType.order;
    return mainApi.post(
      isOrder ? "notifications/get-list-update-order" : "notifications/get-list-promotion",
      () => (isOrder ? { page } : { type, page, tags: userInformationMap() }),
      answer => {
        const message = answer.object("message");
        const items = message.list("data", readNotificationItem);
        return { items, hasMore: items.length > 0 && page < message.int("totalPage", 1) };
      },
      { ...asDevice, anyStatus: true },
    );
  },

  /** The steps that an order has gone through. */
  getPreviousOrderNotifications(orderId: number): Promise<PreviousOrderNotification[] | undefined> {
    return mainApi.post(
      "notifications/get-list-update-detail-order",
      { order_id: `${orderId}` },
      answer => answer.object("message").list("data", readPreviousOrderNotification),
      asDevice,
    );
  },

  /** Has a notification counted as read. False when the back end doesn't. */
  async markNotificationAsRead(id: number): Promise<boolean> {
    return (await mainApi.post("notifications/add-viewed", { id: `${id}` }, () => true, asDevice)) ?? false;
  },

  /** The same for all of them. */
  async resetTotalNumberNotifications(): Promise<boolean> {
    return (await mainApi.post("notifications/add-number-total", {}, () => true, asDevice)) ?? false;
  },
};

/** By what the back end picks the promotions that are meant for the member. */
function userInformationMap(): object {
  const member = GlobalConfig.userInfoLoyalty;
  if (!member) return {};
  const store = currentStore.getCurrentStore();
  return {
    logon: member.cardNumber,
    store: store.storeID,
    gender: member.gender ?? "",
    region: store.regionName,
    language: GlobalConfig.languageCode === "vi" ? "vi" : "en",
    last_name: member.lastName,
    first_name: member.firstName,
    birth_year: Number.parseInt(member.birthAt.slice(0, 4), 10) || 1900,
    store_name: store.name,
  };
}
