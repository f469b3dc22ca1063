import { observer } from "mobx-react-lite";
import { hex2Color } from "~/core/utility";
import type { CampaignItem } from "~/model/campaign/CampaignItem";
import { AppBar } from "~/ui/AppBar";
import { ScrollView } from "~/ui/list/ScrollView";
import { ECMIcon } from "~/views/cart/ECMIcon";
import { SearchAppBar } from "~/views/home/SearchAppBar";
import { CampaignBanners } from "./CampaignBanners";
import { CampaignCategoryView } from "./CampaignCategoryView";
import styles from "./CampaignDetailView.module.css";

const SCREEN = "campaign_page";

interface Props {
  campaign: CampaignItem;
  /** The scheme to begin with; 0 for the first. */
  schemeActiveId: number;
}

/** A campaign in its own colours: its banners, and the products of each of its schemes. */
export const CampaignDetailView = observer(function CampaignDetailView({ campaign, schemeActiveId }: Props) {
  const { name, headerColor, backgroundColor, banners } = campaign;
  return (
    <>
      <AppBar title={name} colour={hex2Color(headerColor)} actions={<ECMIcon source={SCREEN} />}>
        <SearchAppBar screen={SCREEN} />
      </AppBar>
      <ScrollView>
        <div className={styles.page} style={{ background: hex2Color(backgroundColor) }}>
          <CampaignBanners banners={banners} />
          <CampaignCategoryView campaign={campaign} schemeActiveId={schemeActiveId} />
        </div>
      </ScrollView>
    </>
  );
});
