import { ApiResponse } from "~/core/ApiResponse";
import type { Bond } from "~/core/bonds";
import { currentStore } from "~/core/currentStore";
import { getDistanceFromLatLonInKm } from "~/core/distance";
import { HomeV2Repository } from "~/repository/home/HomeV2Repository";
import { QuickEcommerceRepository } from "~/repository/quick-commerce/QuickEcommerceRepository";
import { PermissionRepository } from "../permission/PermissionRepository";

const BONDS: Bond[] = ["store", "language"];

/** The fast delivery of the current store, which goes only to who is near enough. */
export class QuickEcommerceProvider {
  readonly topBanner = new ApiResponse(() => HomeV2Repository.fetchHighLightBanner(2), BONDS);
  readonly collectionBanner = new ApiResponse(() => HomeV2Repository.fetchHighLightBanner(3), BONDS);
  readonly bottomBanner = new ApiResponse(() => HomeV2Repository.fetchHighLightBanner(4), BONDS);
  readonly listCate = new ApiResponse(QuickEcommerceRepository.fetchQuickEcommerceCate, BONDS);
  readonly listStall = new ApiResponse(QuickEcommerceRepository.fetchListStallQuickEcommerce, BONDS);
  /** Where the shopper was at the last look. Another store has a zone of its own. */
  readonly zone = new ApiResponse(findZone, ["store"]);

  /** Loads anew what its home page shows above the products. */
  async reloadQuickEcommerceBanner(): Promise<void> {
    const { topBanner, collectionBanner, bottomBanner, listCate, listStall } = this;
    const shown = [topBanner, collectionBanner, bottomBanner, listCate, listStall];
    await Promise.all(shown.map(response => response.load()));
  }
}

export interface Zone {
  /** Whether the store delivers fast to where the shopper is. */
  availableQEZone: boolean;
  /** In kilometres; none where the shopper's position isn't known. */
  distanceToStore?: number;
}

async function findZone(): Promise<Zone | undefined> {
  const position = await PermissionRepository.getLocation({ askGPS: true });
  if (!position) return { availableQEZone: false };
  const { lat, lng } = currentStore.getCurrentStore();
  const distanceToStore = getDistanceFromLatLonInKm(position.latitude, position.longitude, lat, lng);
  const availableQEZone = await QuickEcommerceRepository.checkDistanceQEZone(distanceToStore * 1000);
  return availableQEZone === undefined ? undefined : { availableQEZone, distanceToStore };
}
