/*
 * Feeds a paged list with the notifications of one type, tied to the same bonds as the unread
 * count in NotificationProvider.
 */
import type { Bond } from "~/core/bonds";
import type { NotificationItem } from "~/model/notification/NotificationItem";
import { NotificationRepository } from "~/repository/notification/NotificationRepository";
import { type Page, PagedSource } from "~/ui/list/PagedSource";

/** The notifications of one kind, page by page. */
export class NotificationSource extends PagedSource<NotificationItem> {
  protected override readonly bonds: readonly Bond[] = ["store", "language", "member"];
  protected override readonly isFresh = true;

  /**
   * The type is set only once super() has returned, so the base constructor can't use it.
   */
  constructor(readonly type: number) {
    super();
  }

  protected override async loadPage(pageIndex: number): Promise<Page<NotificationItem>> {
    const page = await NotificationRepository.fetchNotifications(this.type, pageIndex);
    // Throwing keeps a failed fetch from passing for an empty last page.
    if (!page) throw new Error("the notifications can't be had");
    return page;
  }
}
