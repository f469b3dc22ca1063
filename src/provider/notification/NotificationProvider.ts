import { ApiResponse } from "~/core/ApiResponse";
import { NotificationRepository } from "~/repository/notification/NotificationRepository";

/** The notification centre. */
export class NotificationProvider {
  /** How many notifications are unread. */
  readonly unread = new ApiResponse(NotificationRepository.getNewTotalNumberNotifications, [
    "store",
    "language",
    "member",
  ]);
}
