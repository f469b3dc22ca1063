/*
 * Keeps the count of the member's orders and loads it again when a push message about an order is
 * announced.
 */
import { ApiResponse } from "~/core/ApiResponse";
import { untilRunEnds } from "~/core/read";
import { NotificationType } from "~/model/notification/NotificationType";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";
import { ReceiveNotificationHandler } from "../notification/ReceiveNotificationHandler";

/** How many orders the member has under way. */
export class ECMHistoryCounterProvider {
  readonly orderCounting = new ApiResponse(ECMHistoryRepository.getOrderCounter, ["members-only"], {
    isFresh: true,
  });

  constructor() {
    untilRunEnds(
      ReceiveNotificationHandler.onNewNotification.listen(({ type }) => {
        // The item tells one order's status and no count, so the count can't be worked out from
        // it.
        if (type === NotificationType.order) void this.orderCounting.load();
      }),
    );
  }
}
