import { linkToCampaignDetail } from "../../campaign/linkToCampaignDetail";
import { linkToStallDetail } from "../../stall/linkToStallDetail";
import { linkToEcmCategoryPage } from "../linkToEcmCategoryPage";

interface Target {
  typeMore: number;
  typeMoreId: number;
  extraTypeMoreId: number;
}

/** Opens what the back end has set as the whole of a campaign's products. */
export function viewMore({ typeMore, typeMoreId, extraTypeMoreId }: Target): void {
  const scheme = { schemeActiveId: `${extraTypeMoreId}` };
  if (typeMore === 1) void linkToEcmCategoryPage();
  else if (typeMore === 2) void linkToStallDetail(`${typeMoreId}`, scheme);
  else if (typeMore === 3) void linkToCampaignDetail(`${typeMoreId}`, scheme);
}
