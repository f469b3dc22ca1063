/*
 * Turns a campaign id from a link into an opened page: it reads the optional scheme id, looks the
 * campaign up through HomePageV2Provider and pushes the detail route with both.
 */
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { HomePageV2Provider } from "~/provider/home/HomePageV2Provider";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { lookUpId } from "../navigation/lookUp";
import { readExtraId } from "../navigation/readExtraId";

/** Opens a campaign of the home page, at one of its schemes when that is named. */
export async function linkToCampaignDetail(campaignId: string, options: { schemeActiveId?: string } = {}) {
  const schemeActiveId = readExtraId(options.schemeActiveId);
  const campaign = await lookUpId(campaignId, id => read(HomePageV2Provider).findCampaign(id));
  // Only null brings the message that the campaign wasn't found. If the lookup gives undefined,
  // nothing opens and nothing is said.
  if (campaign) void navigator.push("/campaign_detail_view", { campaign, schemeActiveId });
  else if (campaign === null) AppSnackBar.showFlushbar(text("campaign_not_found"));
}
