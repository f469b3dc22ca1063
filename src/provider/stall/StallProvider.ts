import { makeAutoObservable } from "mobx";
import { currentStore } from "~/core/currentStore";
import type { StallItem } from "~/model/stall/StallItem";
import { StallRepository } from "~/repository/stall/StallRepository";

/** The stalls of the current store. */
export class StallProvider {
  /** Those that links have opened in this run. */
  private readonly openedStalls: StallItem[] = [];

  constructor() {
    makeAutoObservable<this, "openedStalls">(this, { openedStalls: false });
  }

  /** A stall by its id; null where the store has no such one. */
  async fetchStallDetail(stallId: number): Promise<StallItem | null | undefined> {
    const siteCode = currentStore.findCurrentStore()?.siteCode;
    const opened = this.openedStalls.find(
      ({ id, storeSiteCode }) => id === stallId && storeSiteCode === siteCode,
    );
    if (opened) return opened;
    const stalls = await StallRepository.loadListStall({ stallId });
    const stall = stalls && (stalls[0] ?? null);
    if (stall) this.openedStalls.push(stall);
    return stall;
  }
}
