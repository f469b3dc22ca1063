import { mainApi } from "~/core/mainApi";
import { type Address, readAddress } from "~/model/address/Address";
import { type Region, readRegion } from "~/model/address/Region";

/** The provinces where the shop delivers, or all of the country. */
type RegionList = "province" | "all-province" | "district" | "wards";

/** What the back end has answered in this run, by what it was asked. */
const regionCache = new Map<string, Region[]>();

export const AddressRepository = {
  loadListAddress(): Promise<Address[] | undefined> {
    const read = { ofMember: true };
    return mainApi.get("/loyalty/list-address/index", answer => answer.list("message", readAddress), read);
  },

  /** The regions of a level. `parent` names the one above them by its code. */
  async loadListRegion(
    list: RegionList,
    { parent = "null", search }: { parent?: string; search?: string } = {},
  ): Promise<Region[] | undefined> {
    const key = [list, parent, search].join("/");
    const read = { query: { parent, search } };
    const regions =
      regionCache.get(key) ??
      (await mainApi.get(`/address/get-list-${list}`, answer => answer.list("message", readRegion), read));
    if (regions) regionCache.set(key, regions);
    return regions;
  },
};
