import { openMissingPage } from "../MissingPage";

/** Opens a campaign, at one of its schemes when that is named. */
export async function linkToCampaignDetail(_campaignId: string, _options?: { schemeActiveId?: string }) {
  openMissingPage("/campaign_detail_view");
}
