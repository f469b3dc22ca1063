import { makeObservable, observable, reaction } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { currentCustomer, sameMember } from "~/core/currentMember";
import { untilRunEnds } from "~/core/read";
import { NotificationType } from "~/model/notification/NotificationType";
import { NotificationRepository } from "~/repository/notification/NotificationRepository";
import { NotificationSource } from "./NotificationSource";

/** The notification centre. */
export class NotificationProvider {
  /** How many notifications are unread. */
  readonly unread = new ApiResponse(
    NotificationRepository.getNewTotalNumberNotifications,
    ["store", "language", "member"],
    { isFresh: true },
  );
  readonly sources = [
    new NotificationSource(NotificationType.promotion),
    new NotificationSource(NotificationType.order),
  ];
  /** Those that the member has opened since the lists were loaded, by their ids. */
  readonly opened = observable.set<number>();
  /** The kind that was looked at last. */
  currentTabIndex = 0;

  constructor() {
    makeObservable(this, { currentTabIndex: observable });
    untilRunEnds(reaction(currentCustomer, () => this.opened.clear()));
  }

  /** There is something new of a kind. */
  async refresh(type: number): Promise<void> {
    const source = this.sources.find(source => source.type === type);
    await Promise.all([this.unread.load(), source && loadAnew(source)]);
  }

  async markNotificationAsRead(id: number): Promise<void> {
    if (!(await NotificationRepository.markNotificationAsRead(id))) return;
    this.opened.add(id);
    appAnalytics.logNotification(`${id}`);
    await this.unread.load();
  }

  /** Has all of them counted as read. False when the back end doesn't. */
  async resetTotalNumberNotifications(): Promise<boolean> {
    if (this.unread.data === 0) return true;
    const isSame = sameMember();
    if (!(await NotificationRepository.resetTotalNumberNotifications())) return false;
    if (isSame()) this.unread.completed(0);
    for (const source of this.sources) void loadAnew(source);
    return true;
  }
}

/** An empty list is loaded by whoever looks at it. */
async function loadAnew(source: NotificationSource): Promise<void> {
  if (source.items.length > 0) await source.refreshInPlace();
  else source.empty();
}
