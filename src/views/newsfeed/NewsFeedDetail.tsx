import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { brandingDomain } from "~/core/webSite";
import type { NewsFeedItem } from "~/model/newsfeed/NewsFeed";
import { ConnectivityService } from "~/provider/utility/ConnectivityService";
import { AppBar } from "~/ui/AppBar";
import { DisconnectView } from "~/ui/DisconnectView";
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
  useEffect(() => appAnalytics.logNewsFeed("read", item, buName), [item, buName]);
  const { title, articleUrl, ctas } = item;
  return (
    <>
      <AppBar title={title} />
      {read(ConnectivityService).isOffline ? (
        <DisconnectView />
      ) : (
        <WebPage url={articleUrl ?? brandingDomain()} title={title} />
      )}
      {ctas.length > 0 && (
        <PageFoot>
          <CallToActionButtons item={item} buName={buName} />
        </PageFoot>
      )}
    </>
  );
});
