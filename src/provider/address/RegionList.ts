import { makeAutoObservable } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import type { AddressLevel } from "~/model/address/Region";
import { AddressRepository } from "~/repository/address/AddressRepository";

const LISTS = { province: "all-province", district: "district", wards: "wards" } as const;

/** The regions of a level that lie in another one, while a shopper looks for one of them. */
export class RegionList {
  /** What was typed. None before. */
  search?: string;
  /** The last ones that came stay until those of the next search are there. */
  readonly regions = new ApiResponse(() =>
    AddressRepository.loadListRegion(LISTS[this.level], {
      parent: this.parent || undefined,
      search: this.search,
    }),
  );

  constructor(
    private readonly level: AddressLevel,
    /** The code of the region above; empty for provinces. */
    private readonly parent: string,
  ) {
    makeAutoObservable(this, { regions: false }, { autoBind: true });
  }

  find(typed: string): void {
    this.search = typed;
    void this.regions.load();
  }
}
