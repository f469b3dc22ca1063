import { ApiResponse } from "~/core/ApiResponse";
import type { HomeBanner } from "~/model/home/HomeBanner";
import { HomeRepository } from "~/repository/home/HomeRepository";

/** The banners of the current store, for all their places. */
export class BannerProvider {
  readonly banners = new ApiResponse(HomeRepository.getBanner, ["store", "language"], { keptAs: "banners" });

  /** Those of a place; nothing before they have come. */
  getBanner(position: number): HomeBanner[] | undefined {
    return this.banners.data?.filter(banner => banner.position === position);
  }
}
