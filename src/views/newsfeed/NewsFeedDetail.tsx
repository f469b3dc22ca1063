/*
 * Shows an article as a web page under a bar with its title, and a foot with its buttons where it
 * has some. Opening it is logged as a reading.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { brandingDomain } from "~/core/webSite";
import type { NewsFeedItem } from "~/model/newsfeed/NewsFeed";
import { AppBar } from "~/ui/AppBar";
import { PageFoot } from "~/ui/PageFoot";
import { WebPage } from "../common/WebPage";
import { CallToActionButtons } from "./CallToActionButtons";

interface Props {
  item: NewsFeedItem;
  /** The brand or kind of store that it is about. */
  buName: string;
}

/** An article of the chain's news, with its buttons. */
export const NewsFeedDetail = observer(function NewsFeedDetail({ item, buName }: Props) {
  // Runs after the first drawing and again only if the article or the name changes, so that
  // redrawing isn't counted as another reading.
  useEffect(() => appAnalytics.logNewsFeed("read", item, buName), [item, buName]);
  const { title, articleUrl, ctas } = item;
  return (
    <>
      <AppBar title={title} />
      <WebPage url={articleUrl ?? brandingDomain()} title={title} />
      {ctas.length > 0 && (
        <PageFoot>
          <CallToActionButtons item={item} buName={buName} />
        </PageFoot>
      )}
    </>
  );
});
