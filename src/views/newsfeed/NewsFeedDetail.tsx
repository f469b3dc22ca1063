import type { Cta, NewsFeedItem } from "~/model/newsfeed/NewsFeed";
import { MissingPage } from "../MissingPage";

interface Props {
  /** Where the article stands on the web. */
  address: string;
  ctas: Cta[];
  item: NewsFeedItem;
  /** The brand or kind of store that it is about. */
  buName: string;
}

/** An article of the chain's news, with its buttons. */
export function NewsFeedDetail(_article: Props) {
  return <MissingPage titleKey="nav_newsfeed" />;
}
