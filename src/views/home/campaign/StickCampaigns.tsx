/*
 * Shows a carousel of campaigns and, beneath it, the products of the one in sight. The carousel
 * reports its slide through onSelect, which sets the index that picks the campaign, its colours
 * and its products. A changed list of ids mounts all of this anew.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { hex2Color } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import type { CampaignItem } from "~/model/campaign/CampaignItem";
import { HomePageV2Provider } from "~/provider/home/HomePageV2Provider";
import { Loaded } from "~/ui/Loaded";
import { ECMSliderCampaignProducts } from "~/views/product/slider/ECMSliderCampaignProducts";
import { CampaignCarousel } from "./CampaignCarousel";
import styles from "./StickCampaigns.module.css";

/** The campaigns that show their products on the home page. */
export function StickCampaigns() {
  return (
    <Loaded
      of={read(HomePageV2Provider).stickCampaign}
      loading={<div className={styles.place} />}
      empty={null}
      failed={null}
    >
      {campaigns => <WithProducts key={campaigns.map(({ id }) => id).join()} campaigns={campaigns} />}
    </Loaded>
  );
}

/** The products are those of the campaign in sight. */
const WithProducts = observer(function WithProducts({ campaigns }: { campaigns: CampaignItem[] }) {
  // Starts at 0 again when the ids change, because they are the key of this component; an old
  // index can't point past the end of a shorter list.
  const [current, setCurrent] = useState(0);
  // The list must hold a campaign, or reading headerColor below throws.
  const campaign = campaigns[current];
  // The template joins the array with a comma, giving linear-gradient(header 10%,background):
  // plain header colour for the first tenth, then a fade to the background colour.
  const colours = [`${hex2Color(campaign.headerColor)} 10%`, hex2Color(campaign.backgroundColor)];
  return (
    <>
      <CampaignCarousel
        title={text("favorite_campaign_title")}
        campaigns={campaigns}
        onSelect={setCurrent}
        log={it => appAnalytics.logNewEventSystem("018", "click_highlight_campaign_banner", "home", it)}
      />
      {campaign.products.length > 0 && (
        <div key={current} style={{ background: `linear-gradient(${colours})` }}>
          <ECMSliderCampaignProducts campaign={campaign} />
        </div>
      )}
    </>
  );
});
