import { GlobalConfig } from "~/core/GlobalConfig";
import { http, type Query } from "~/core/http";
import { JsonReader } from "~/core/JsonReader";
import { webSite } from "~/core/webSite";
import { type NewsFeed, readNewsFeed } from "~/model/newsfeed/NewsFeed";

/** The client of the chain's web site. */
export const NewsFeedRepository = {
  /** The page that holds one item for the current store; null where there is no such one. */
  async findNewsFeed(id: number): Promise<NewsFeed | null | undefined> {
    const page = await ask({ newsfeedId: id });
    return page && (page.message.length > 0 ? page : null);
  },

  fetchNewsFeed(page: number): Promise<NewsFeed | undefined> {
    return ask({ page, type: "loadmore" });
  },
};

async function ask(query: Query): Promise<NewsFeed | undefined> {
  try {
    const address = `${webSite()}/newsfeed`;
    const { status, body } = await http.get(address, { query: { store: GlobalConfig.storeId, ...query } });
    return status === 200 || status === 201 ? readNewsFeed(JsonReader.parse(body)) : undefined;
  } catch {
    return undefined;
  }
}
