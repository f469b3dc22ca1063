import { makeAutoObservable } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import type { CampaignItem } from "~/model/campaign/CampaignItem";
import { HomeV2Repository } from "~/repository/home/HomeV2Repository";

/** The campaigns of the home page. */
export class HomePageV2Provider {
  /** Those that show their products there. */
  readonly stickCampaign = new ApiResponse<CampaignItem[]>({ checkLanguage: false });
  readonly listCampaign = new ApiResponse<CampaignItem[]>({ checkLanguage: false });

  constructor() {
    makeAutoObservable(this);
  }

  /** Loads the sticky campaigns, whose position is 1, or else the list. */
  async fetchStickCampaign({ position = 0 } = {}): Promise<void> {
    const campaigns = position === 1 ? this.stickCampaign : this.listCampaign;
    await campaigns.load(() => HomeV2Repository.fetchStickCampaign({ position }));
  }

  /** A campaign by its id, once both lists are there. */
  async findCampaign(id: number): Promise<CampaignItem | undefined> {
    const { stickCampaign, listCampaign } = this;
    await Promise.all([
      stickCampaign.isLoadFinish || this.fetchStickCampaign({ position: 1 }),
      listCampaign.isLoadFinish || this.fetchStickCampaign(),
    ]);
    return [stickCampaign, listCampaign]
      .flatMap(({ data = [] }) => data)
      .find(campaign => campaign.id === id);
  }
}
