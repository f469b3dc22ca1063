import { ApiResponse } from "~/core/ApiResponse";
import type { CampaignItem } from "~/model/campaign/CampaignItem";
import { HomeV2Repository } from "~/repository/home/HomeV2Repository";

/** The campaigns of the home page. */
export class HomePageV2Provider {
  /** Those that show their products there. */
  readonly stickCampaign = new ApiResponse(
    () => HomeV2Repository.fetchStickCampaign({ position: 1 }),
    ["store"],
  );
  readonly listCampaign = new ApiResponse(
    () => HomeV2Repository.fetchStickCampaign({ position: 0 }),
    ["store"],
  );

  /** A campaign by its id, once both lists are there; null where neither has it. */
  async findCampaign(id: number): Promise<CampaignItem | null | undefined> {
    const lists = await Promise.all([this.stickCampaign.get(), this.listCampaign.get()]);
    const found = lists.flatMap(list => list ?? []).find(campaign => campaign.id === id);
    return found ?? (lists.includes(undefined) ? undefined : null);
  }
}
