/*
 * Looks an article up by its id and pushes it with the name of its unit, or tells that there is
 * nothing to show.
 */
import { text } from "~/locale/AppTranslations";
import { parseBU } from "~/model/newsfeed/NewsFeed";
import { NewsFeedRepository } from "~/repository/newsfeed/NewsFeedRepository";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { lookUpId } from "../navigation/lookUp";
import { NewsFeedDetail } from "./NewsFeedDetail";

/** Opens an article. */
export async function linkToNewsFeed(newsfeedId: string) {
  const page = await lookUpId(newsfeedId, NewsFeedRepository.findNewsFeed);
  // Null gets a message; any other empty result ends quietly on the next line.
  if (page === null) AppSnackBar.showFlushbar(text("empty_content"));
  if (!page) return;
  const [item] = page.message;
  void navigator.pushView(<NewsFeedDetail item={item} buName={parseBU(page, item)?.title ?? ""} />);
}
