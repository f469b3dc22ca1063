import { currentStore } from "~/core/currentStore";
import { mainApi } from "~/core/mainApi";
import { type CampaignItem, readCampaignItem } from "~/model/campaign/CampaignItem";
import { type HighLightMessage, readHighLightMessage } from "~/model/campaign/HighLightMessage";

export const HomeV2Repository = {
  /**
   * What the shop points out: the tiles of the home page, whose type is 0, or the logos of the brands at 1; for the fast
   * delivery its banners at 2, its collections at 3 and its promotions at 4.
   */
  fetchHighLightBanner(type: number): Promise<HighLightMessage[] | undefined> {
    return mainApi.post(
      "/highlight-slider/get-list",
      { type, platform: 1 },
      // An empty text stands for an empty list.
      answer => (answer.value("message") === "" ? [] : answer.list("message", readHighLightMessage, [])),
      { timeout: 10_000, anyStatus: true },
    );
  },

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
