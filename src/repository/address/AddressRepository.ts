import { GlobalConfig } from "~/core/GlobalConfig";
import { http } from "~/core/http";
import { get } from "~/core/loyaltyHttp";
import { readSuccess } from "~/core/mainApi";
import { Address } from "~/model/address/Address";
import { Region } from "~/model/address/Region";

/** The provinces where the shop delivers, or all of the country. */
type RegionList = "province" | "all-province" | "district" | "wards";

/** What the back end has answered in this run, by address. */
const regionCache = new Map<string, Region[]>();

export const AddressRepository = {
  async loadListAddress(): Promise<Address[] | undefined> {
    if (!GlobalConfig.isLogin) return undefined;
    return readSuccess(
      () => get(GlobalConfig.getAPIUrl("/loyalty/list-address/index"), {}),
      answer => answer.list("message", json => new Address(json)),
    );
  },

  /** The regions of a level. `parent` names the one above them by its code. */
  async loadListRegion(
    list: RegionList,
    { parent = "null", search }: { parent?: string; search?: string } = {},
  ): Promise<Region[] | undefined> {
    const filter = search === undefined ? "" : `&search=${encodeURIComponent(search)}`;
    const path = GlobalConfig.getAPIUrl(`/address/get-list-${list}`);
    const url = `${path}&parent=${encodeURIComponent(parent)}${filter}`;
    const regions =
      regionCache.get(url) ??
      (await readSuccess(
        () => http.get(url),
        answer => answer.list("message", json => new Region(json)),
      ));
    if (regions) regionCache.set(url, regions);
    return regions;
  },
};
