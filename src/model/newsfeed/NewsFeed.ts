import type { JsonReader } from "~/core/JsonReader";

/** A page of the chain's news. */
export type NewsFeed = ReturnType<typeof readNewsFeed>;
export const readNewsFeed = (json: JsonReader) => ({
  /** The brands and kinds of store that its items name. */
  bu: json.list("bu", readBu),
  message: json.list("message", readNewsFeedItem),
});

/** The business unit that an item shows. The chain as a whole, 1, gives way to a unit of its own. */
export function parseBU({ bu: units }: NewsFeed, { bu }: NewsFeedItem): Bu | undefined {
  const shown = bu.find(id => id !== 1) ?? bu[0];
  return units.find(({ id }) => id === shown);
}

/** A business unit: one of the chain's brands or kinds of store. */
export type Bu = ReturnType<typeof readBu>;
export const readBu = (json: JsonReader) => ({
  id: json.int("id"),
  title: json.text("title"),
  thumbnail: json.text("thumbnail", undefined),
});

export const NewsFeedCategory = { promotion: 1, game: 2, news: 3 };
/** How an item is shown: a promotion as the store's catalogues, a game as an article, news with a video. */
export const NewsFeedLayout = { catalogues: 1, gameArticle: 5, media: 7 };

export type NewsFeedItem = ReturnType<typeof readNewsFeedItem>;
export const readNewsFeedItem = (json: JsonReader) => ({
  id: json.int("id"),
  /** One of `NewsFeedCategory`, and of `NewsFeedLayout`. Others aren't shown. */
  category: json.looseInt("category"),
  layout: json.int("layout"),
  title: json.text("title", "News..."),
  description: json.text("seoDescription", ""),
  /** A picture, or a video. */
  banner: json.text("banner", undefined),
  /** The day as it is shown. */
  publishedAt: json.text("publishedAt", ""),
  ctas: json.list("ctas", readCta),
  /** The ids of the business units that it is about. */
  bu: json.ints("bu"),
  articleUrl: json.text("articleUrl", undefined),
});

export const CtaType = { share: 1, navigation: 2, shopping: 3 };

/** A button below an article. */
export type Cta = ReturnType<typeof readCta>;
export const readCta = (json: JsonReader) => ({
  /** One of `CtaType`: it shares, leads into the app, or to the offers that the article is about. */
  type: json.int("type"),
  title: json.text("title", ""),
  value: json.text("value", undefined),
});
