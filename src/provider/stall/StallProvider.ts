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

  /** A stall by its id; nothing where the store has no such one. */
  async fetchStallDetail(stallId: number): Promise<StallItem | undefined> {
    const siteCode = currentStore.findCurrentStore()?.siteCode;
    const opened = this.openedStalls.find(
      ({ id, storeSiteCode }) => id === stallId && storeSiteCode === siteCode,
    );
    if (opened) return opened;
    const [stall] = (await StallRepository.loadListStall({ stallId })) ?? [];
    if (stall) this.openedStalls.push(stall);
    return stall;
  }
}
