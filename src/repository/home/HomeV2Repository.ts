import { currentStore } from "~/core/currentStore";
import { mainApi } from "~/core/mainApi";
import { type CampaignItem, readCampaignItem } from "~/model/campaign/CampaignItem";

export const HomeV2Repository = {
  /** The campaigns of the current store's home page: the sticky ones, whose position is 1, or the list at 0. */
  fetchStickCampaign({ position }: { position: number }): Promise<CampaignItem[] | undefined> {
    return mainApi.post(
      "/campaign/list-campaign",
      () => ({ storeSiteCode: currentStore.getCurrentStore().siteCode, position, page: 1, platform: 1 }),
      answer => answer.list("list", readCampaignItem, []),
      { timeout: 10_000, anyStatus: true },
    );
  },
};
