import type { Answer } from "~/core/Answer";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { JsonReader } from "~/core/JsonReader";
import { mainApi } from "~/core/mainApi";
import { oncePerRun } from "~/core/read";
import { remoteSwitches } from "~/core/remoteSwitches";
import { type Address, readAddress } from "~/model/address/Address";
import { type Region, readRegion } from "~/model/address/Region";

const PATIENCE = 10_000;
const CHANGE = { ofMember: true, anyHttpStatus: true };

/** The provinces where the shop delivers, or all of the country. */
type RegionList = "province" | "all-province" | "district" | "wards";

/** What the back end has answered in this run, by what it was asked. */
const regionCache = oncePerRun(() => new Map<string, Region[]>());

/** An address as it is typed. The back end gives a new one its id. */
export type AddressDraft = Omit<Address, "id"> & { id?: number };

export const AddressRepository = {
  loadListAddress(): Promise<Address[] | undefined> {
    const read = { ofMember: true, anyStatus: true };
    return mainApi.get("/loyalty/list-address/index", answer => answer.list("message", readAddress), read);
  },

  /** Adds an address to the member's book, or changes the one that has its id. Gives the id. */
  saveAddress({ id, province, district, wards, ...address }: AddressDraft): Promise<Answer<number>> {
    const body = {
      id: id ?? null,
      first_administration_id: province?.id ?? null,
      second_administration_id: district?.id ?? null,
      third_administration_id: wards?.id ?? 0,
      street: address.street ?? null,
      lat: address.lat,
      lng: address.lng,
      default: address.isDefault,
      phone: GlobalConfig.userInfoLoyalty?.phone ?? null,
    };
    const path = id === undefined ? "store" : "edit";
    const read = (answer: JsonReader) => id ?? answer.object("message").int("id");
    return mainApi.change(`/loyalty/${path}-address/index`, body, read, CHANGE);
  },

  /** Gives what the back end says of it, which may be nothing. */
  removeAddress(id: number): Promise<Answer<string>> {
    const read = (answer: JsonReader) => answer.text("message", "");
    return mainApi.change("/loyalty/remove-address/index", { address_id: id }, read, CHANGE);
  },

  /** Where an address lies on the map. Nothing where the map doesn't know it. */
  async getGeocodeByAddress(address: string): Promise<{ lat: number; lng: number } | undefined> {
    if (remoteSwitches.statusIgnoreLocation) return { lat: 0, lng: 0 };
    return mainApi.post(
      "/order2/geo-coding",
      { address, debug: "0" },
      answer => {
        const place = answer.object("data");
        return { lat: place.decimal("lat"), lng: place.decimal("lng") };
      },
      { as: "form", timeout: PATIENCE, retries: true },
    );
  },

  /** The regions of a level. `parent` names the one above them by its code. */
  async loadListRegion(
    list: RegionList,
    { parent = "null", search }: { parent?: string; search?: string } = {},
  ): Promise<Region[] | undefined> {
    const key = [list, parent, search].join("/");
    const read = { query: { parent, search }, anyStatus: true };
    const regions =
      regionCache().get(key) ??
      (await mainApi.get(`/address/get-list-${list}`, answer => answer.list("message", readRegion), read));
    if (regions) regionCache().set(key, regions);
    return regions;
  },
};
