import { makeAutoObservable, observableRef, runInAction } from "mobx";
import type { AddressLevel, Region } from "~/model/address/Region";
import { AddressRepository } from "~/repository/address/AddressRepository";

const LISTS = { province: "all-province", district: "district", wards: "wards" } as const;

/** The regions of a level that lie in another one, while a shopper looks for one of them. */
export class RegionList {
  /** The last ones that came. */
  regions?: Region[];
  isLoading = true;
  /** What was typed. None before. */
  search?: string;
  private requests = 0;

  constructor(
    private readonly level: AddressLevel,
    /** The code of the region above; empty for provinces. */
    private readonly parent: string,
  ) {
    makeAutoObservable<this, "requests">(
      this,
      { regions: observableRef, requests: false },
      { autoBind: true },
    );
    void this.load();
  }

  find(typed: string): void {
    this.search = typed;
    void this.load();
  }

  retry(): void {
    this.isLoading = true;
    void this.load();
  }

  /** Of several on their way, the last one asked for counts. When it doesn't come, the list stays as it is. */
  private async load(): Promise<void> {
    const request = ++this.requests;
    const { level, parent, search } = this;
    const found = await AddressRepository.loadListRegion(LISTS[level], {
      parent: parent || undefined,
      search,
    });
    if (request !== this.requests) return;
    runInAction(() => {
      this.isLoading = false;
      this.regions = found ?? this.regions;
    });
  }
}
