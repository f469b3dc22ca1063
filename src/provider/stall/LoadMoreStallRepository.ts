import type { StallItem } from "~/model/stall/StallItem";
import { StallRepository } from "~/repository/stall/StallRepository";
import { type Page, PagedSource } from "~/ui/list/PagedSource";

const PAGE_SIZE = 10;

/** The stalls of the current store, page by page. */
export class LoadMoreStallRepository extends PagedSource<StallItem> {
  protected override async loadPage(page: number): Promise<Page<StallItem>> {
    const stalls = await StallRepository.loadListStall({ page });
    if (!stalls) throw new Error("the stalls can't be had");
    // Those that aren't to be listed count towards the page.
    const items = stalls.filter(({ display, layout }) => display !== 0 && layout === 1);
    return { items, hasMore: stalls.length >= PAGE_SIZE };
  }
}
