/*
 * Connects the highlight response of the home page to a TileRow, which draws the tiles and reports
 * taps with their index. Each tap is logged by position and then followed through
 * ProcessNavigation. An empty or failed response leaves no row.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import type { HighLightMessage } from "~/model/campaign/HighLightMessage";
import { HomePageV2Provider } from "~/provider/home/HomePageV2Provider";
import { Loaded } from "~/ui/Loaded";
import { ProcessNavigation } from "~/views/navigation/ProcessNavigation";
import { TileRow, TileRowPlace } from "./TileRow";

/** What the shop points out this week, on square tiles side by side. */
export function HighlightTiles() {
  return (
    <Loaded
      of={read(HomePageV2Provider).highlightCampaign}
      loading={<TileRowPlace />}
      empty={null}
      failed={null}
    >
      {tiles => <TileRow tiles={tiles} onTap={open} />}
    </Loaded>
  );
}

/**
 * The event depends on the position, not on the tile: index 0 logs "016", index 1 logs "015", and
 * 2 or above logs "017". Reordering the tiles therefore changes what is reported for them.
 */
function open({ id, title, linkto, value, extraValue }: HighLightMessage, index: number): void {
  const item = { id: `${id}`, name: title };
  if (index === 0) appAnalytics.logNewEventSystem("016", "click_home_campaign_sub1", "home", item);
  else if (index === 1) appAnalytics.logNewEventSystem("015", "click_home_campaign_main", "home", item);
  else appAnalytics.logNewEventSystem("017", "click_home_campaign_sub2", "home", item);
  void ProcessNavigation.onHandleAction(linkto, value, { extraValue });
}
