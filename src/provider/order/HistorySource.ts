/*
 * Loads the orders that match a filter, which stays the same as long as the source lives.
 */
import type { Bond } from "~/core/bonds";
import type { History } from "~/model/order/History";
import { ECMHistoryRepository, type HistoryFilter } from "~/repository/order/ECMHistoryRepository";
import { type Page, PagedSource } from "~/ui/list/PagedSource";

/** The member's orders of one kind, page by page. */
export class HistorySource extends PagedSource<History> {
  protected override readonly bonds: readonly Bond[] = ["language", "member"];
  constructor(private readonly filter: HistoryFilter) {
    super();
  }

  protected override async loadPage(pageIndex: number): Promise<Page<History>> {
    const page = await ECMHistoryRepository.fetchHistoryPage(this.filter, pageIndex);
    // A missing page must not pass for an empty one, so it is thrown, and `loadData` then gives
    // false.
    if (!page) throw new Error("the orders can't be had");
    return page;
  }
}
