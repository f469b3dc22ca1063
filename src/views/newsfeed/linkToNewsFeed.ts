/*
 * Opens the missing page for "/newsfeed", whichever article is asked for.
 */
import { openMissingPage } from "../MissingPage";

/** Opens an article. */
export async function linkToNewsFeed(_newsfeedId: string) {
  openMissingPage("/newsfeed");
}
