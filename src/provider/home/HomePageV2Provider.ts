import { ApiResponse } from "~/core/ApiResponse";
import type { CampaignItem } from "~/model/campaign/CampaignItem";
import { HomeV2Repository } from "~/repository/home/HomeV2Repository";

/** What the shop points out on the home page, and its campaigns there. */
export class HomePageV2Provider {
  readonly highlightCampaign = new ApiResponse(
    () => HomeV2Repository.fetchHighLightBanner(0),
    ["store", "language"],
    { keptAs: "highlights" },
  );
  readonly logoBrandCampaign = new ApiResponse(
    () => HomeV2Repository.fetchHighLightBanner(1),
    ["store", "language"],
  );
  /** The campaigns that show their products there. */
  readonly stickCampaign = new ApiResponse(
    () => HomeV2Repository.fetchStickCampaign({ position: 1 }),
    ["store", "language"],
    { keptAs: "stickCampaigns" },
  );
  readonly listCampaign = new ApiResponse(
    () => HomeV2Repository.fetchStickCampaign({ position: 0 }),
    ["store", "language"],
    { keptAs: "campaigns" },
  );

  /** A campaign by its id, once both lists are there; null where neither has it. */
  async findCampaign(id: number): Promise<CampaignItem | null | undefined> {
    const lists = await Promise.all([this.stickCampaign.get(), this.listCampaign.get()]);
    const found = lists.flatMap(list => list ?? []).find(campaign => campaign.id === id);
    return found ?? (lists.includes(undefined) ? undefined : null);
  }
}
