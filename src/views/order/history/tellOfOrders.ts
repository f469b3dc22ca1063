import { when } from "mobx";
import { oncePerRun } from "~/core/read";
import { text, textFormat } from "~/locale/AppTranslations";
import { NotificationType } from "~/model/notification/NotificationType";
import { ReceiveNotificationHandler } from "~/provider/notification/ReceiveNotificationHandler";
import { ask } from "~/ui/dialog/ask";
import type { Entry } from "~/ui/navigator/Entry";
import { navigator } from "~/ui/navigator/Navigator";
import { stepText } from "../roadOf";
import { openOrder } from "./openOrder";

const news = oncePerRun((): { shown?: Entry } => ({}));

/** Tells at once, over the list of orders, that one has moved on. Returns how to stop. */
export function tellOfOrders(refresh: () => unknown): () => void {
  return ReceiveNotificationHandler.onNewNotification.listen(async ({ type, orderId, status }) => {
    // The page of an order tells it itself.
    if (type !== NotificationType.order || navigator.pageName !== "/ecm-history") return;
    // The latest news takes the place of the one before.
    closeNews();
    const answers = {
      close: text("e_received_noti_order_status_button_2"),
      open: text("e_received_noti_order_status_button_1"),
    };
    const asked = ask({ title: newsOf(orderId, status), answers, back: false });
    news().shown = navigator.stack.at(-1);
    // Whoever has tapped the message itself needn't be asked any more.
    void when(() => navigator.pageName !== "/ecm-history", closeNews);
    const answer = await asked;
    if (answer === "open") void openOrder(orderId, status);
    else if (answer === "close") refresh();
  });
}

function closeNews(): void {
  const { shown } = news();
  if (shown) navigator.close(shown);
}

/** "Order 123: on its way". */
export const newsOf = (orderId: number, status: number, isPickup?: boolean) =>
  textFormat("e_received_noti_order_status_title", [orderId]) + stepText(status, isPickup);
