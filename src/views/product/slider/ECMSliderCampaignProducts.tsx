/*
 * Puts the products of a campaign into a slider and passes the campaign on to the row. "View all"
 * logs the tap with the campaign's id and name before `viewMore` gets the campaign.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { textOn } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import type { CampaignItem } from "~/model/campaign/CampaignItem";
import { ProductRow } from "./ProductRow";
import { Slider } from "./Slider";
import { viewMore } from "./viewMore";

/** The products of a campaign of the home page, which stand on its colours. */
export function ECMSliderCampaignProducts({ campaign }: { campaign: CampaignItem }) {
  // If `textOn` gives null or undefined for `headerColor`, the slider's text is white.
  const { id, name, headerColor, products } = campaign;
  const viewAll = () => {
    appAnalytics.logNewEventSystem("019", "click_home_highlight_campaign_view_more", "home", { id, name });
    viewMore(campaign);
  };
  return (
    <Slider
      title={text("campaign_products_title")}
      textColor={textOn(headerColor) ?? "#fff"}
      onViewAll={viewAll}
    >
      <ProductRow products={products} source="home" campaign={campaign} />
    </Slider>
  );
}
