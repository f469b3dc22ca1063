/*
 * Fits a campaign to the general SchemePage: it passes on the scheme to begin with, a way to fetch
 * products by scheme and page, and the names under which the campaign is logged.
 */
import type { CampaignItem } from "~/model/campaign/CampaignItem";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { SchemePage } from "../product/scheme/SchemePage";

interface Props {
  campaign: CampaignItem;
  /** The scheme to begin with; 0 for the first. */
  schemeActiveId: number;
}

/** The page of a campaign. */
export function CampaignDetailView({ campaign, schemeActiveId }: Props) {
  // A campaign without an id goes as 0, both in the product request and in the owner's values.
  const { id = 0, name } = campaign;
  return (
    <SchemePage
      of={campaign}
      schemeActiveId={schemeActiveId}
      fetchProducts={(schemeId, page) => ECMCategoryRepository.fetchCampaignProductList(schemeId, id, page)}
      screen="campaign_page"
      tabEvent="click_tab_campaign"
      owner={{ campaign_id: id, campaign_name: name }}
    />
  );
}
