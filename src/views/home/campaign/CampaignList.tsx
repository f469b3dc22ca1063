/*
 * Takes the home page's campaign response, keeps the campaigns flagged isListed and passes them to
 * the carousel with an event of its own. An empty or failed response draws nothing.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { CampaignItem } from "~/model/campaign/CampaignItem";
import { HomePageV2Provider } from "~/provider/home/HomePageV2Provider";
import { Loaded } from "~/ui/Loaded";
import { CampaignCarousel } from "./CampaignCarousel";
import styles from "./CampaignList.module.css";

/** The campaigns that the home page only announces. */
export function CampaignList() {
  return (
    <Loaded
      of={read(HomePageV2Provider).listCampaign}
      loading={<div className={styles.place} />}
      empty={null}
      failed={null}
    >
      {all => listThem(all.filter(({ isListed }) => isListed))}
    </Loaded>
  );
}

/**
 * The joined ids are the key, so campaigns 3 and 7 give "3,7". Another set or order mounts a new
 * carousel instead of keeping the old one's position.
 */
function listThem(campaigns: CampaignItem[]) {
  // Loaded sees the response before the filter, so a response with only unlisted campaigns arrives
  // here as an empty list.
  if (campaigns.length === 0) return null;
  return (
    <div className={styles.list}>
      <CampaignCarousel
        key={campaigns.map(({ id }) => id).join()}
        title={text("campaign_list_title")}
        campaigns={campaigns}
        log={campaign =>
          appAnalytics.logNewEventSystem("021", "click_banner_list_campaign", "home", campaign)
        }
      />
    </div>
  );
}
