import { type Bu, type NewsFeedItem, parseBU } from "~/model/newsfeed/NewsFeed";
import { NewsFeedRepository } from "~/repository/newsfeed/NewsFeedRepository";
import { type Page, PagedSource } from "~/ui/list/PagedSource";

/** The feed ends here, however much there is. */
const MOST_PAGES = 20;

/** An item with the brand or kind of store that it is about. */
export interface News {
  item: NewsFeedItem;
  unit?: Bu;
}

/** The chain's news for the current store, page by page. */
export class NewsFeedSource extends PagedSource<News> {
  protected override async loadPage(pageIndex: number): Promise<Page<News>> {
    const page = await NewsFeedRepository.fetchNewsFeed(pageIndex);
    if (!page) throw new Error("the news can't be had");
    const items = page.message.map(item => ({ item, unit: parseBU(page, item) }));
    return { items, hasMore: items.length > 0 && pageIndex < MOST_PAGES };
  }
}
