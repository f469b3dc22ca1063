import { GlobalConfig } from "~/core/GlobalConfig";
import { http } from "~/core/http";
import { JsonReader } from "~/core/JsonReader";
import { settings } from "~/core/settings";
import { type NewsFeed, readNewsFeed } from "~/model/newsfeed/NewsFeed";

/** The client of the chain's web site. */
export const NewsFeedRepository = {
  /** The page that holds one item for the current store; null where there is no such one. */
  async findNewsFeed(id: number): Promise<NewsFeed | null | undefined> {
    const { brandingDomain } = GlobalConfig.appInfo ?? settings;
    const site = GlobalConfig.languageCode === "vi" ? brandingDomain : `${brandingDomain}/en`;
    try {
      const query = { store: GlobalConfig.storeId, newsfeedId: id };
      const { status, body } = await http.get(`${site}/newsfeed`, { query });
      if (status !== 200 && status !== 201) return undefined;
      const page = readNewsFeed(JsonReader.parse(body));
      return page.message.length > 0 ? page : null;
    } catch {
      return undefined;
    }
  },
};
