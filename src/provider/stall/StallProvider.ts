import { ApiResponse } from "~/core/ApiResponse";
import { currentStore } from "~/core/currentStore";
import type { StallItem } from "~/model/stall/StallItem";
import { StallRepository } from "~/repository/stall/StallRepository";
import { LoadMoreStallRepository } from "./LoadMoreStallRepository";

/** The stalls of the current store. */
export class StallProvider {
  readonly fixedBanner = new ApiResponse(StallRepository.fetchListFixedBanner, ["language"]);
  readonly listStallRepository = new LoadMoreStallRepository();
  /** Those that links have opened in this run. */
  private readonly openedStalls: StallItem[] = [];

  /** A stall by its id; null where the store has no such one. */
  async fetchStallDetail(stallId: number): Promise<StallItem | null | undefined> {
    const siteCode = currentStore.findCurrentStore()?.siteCode;
    const known = [...this.listStallRepository.items, ...this.openedStalls].find(
      ({ id, storeSiteCode }) => id === stallId && storeSiteCode === siteCode,
    );
    if (known) return known;
    const stalls = await StallRepository.loadListStall({ stallId });
    const stall = stalls && (stalls[0] ?? null);
    if (stall) this.openedStalls.push(stall);
    return stall;
  }
}
