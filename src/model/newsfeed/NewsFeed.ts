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
});

export type NewsFeedItem = ReturnType<typeof readNewsFeedItem>;
export const readNewsFeedItem = (json: JsonReader) => ({
  id: json.int("id"),
  ctas: json.list("ctas", readCta),
  /** The ids of the business units that it is about. */
  bu: json.ints("bu"),
  articleUrl: json.text("articleUrl", undefined),
});

/** A button below an article. */
export type Cta = ReturnType<typeof readCta>;
export const readCta = (json: JsonReader) => ({
  /** 1 shares, 2 leads into the app, 3 leads to the offers that the article is about. */
  type: json.int("type"),
  title: json.text("title", ""),
  value: json.text("value", undefined),
});
