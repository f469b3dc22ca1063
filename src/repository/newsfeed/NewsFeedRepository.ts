import { GlobalConfig } from "~/core/GlobalConfig";
import { http, type Query } from "~/core/http";
import { JsonReader } from "~/core/JsonReader";
import { isNullOrEmpty } from "~/core/utility";
import { webSite } from "~/core/webSite";
import { type NewsFeed, readNewsFeed } from "~/model/newsfeed/NewsFeed";

/** The client of the chain's web site. */
export const NewsFeedRepository = {
  /** The page that holds one item for the current store; null where there is no such one. */
  findNewsFeed(id: number): Promise<NewsFeed | null | undefined> {
    return ask({ newsfeedId: id }, page =>
      isNullOrEmpty(page.value("message")) ? null : readNewsFeed(page),
    );
  },

  fetchNewsFeed(page: number): Promise<NewsFeed | undefined> {
    return ask({ page, type: "loadmore" }, readNewsFeed);
  },
};

async function ask<T>(query: Query, readPage: (json: JsonReader) => T): Promise<T | undefined> {
  try {
    const address = `${webSite()}/newsfeed`;
    const { status, body } = await http.get(address, { query: { store: GlobalConfig.storeId, ...query } });
    return status === 200 || status === 201 ? readPage(JsonReader.parse(body)) : undefined;
  } catch {
    return undefined;
  }
}
