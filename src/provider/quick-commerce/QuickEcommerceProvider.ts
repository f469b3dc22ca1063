import { makeObservable, observable, runInAction } from "mobx";
import { ApiResponse, type Bond } from "~/core/ApiResponse";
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
  /** Whether the shopper is near enough, as of the last look. */
  availableQEZone = false;
  /** In kilometres; none where the shopper's position isn't known. */
  distanceToStore?: number;

  constructor() {
    makeObservable(this, { availableQEZone: observable, distanceToStore: observable });
  }

  /** Loads anew what its home page shows above the products. */
  async reloadQuickEcommerceBanner(): Promise<void> {
    const { topBanner, collectionBanner, bottomBanner, listCate, listStall } = this;
    const shown = [topBanner, collectionBanner, bottomBanner, listCate, listStall];
    await Promise.all(shown.map(response => response.load()));
  }

  /** Finds out where the shopper is, and gives whether that is near enough; nothing where the back end doesn't say. */
  async getUserLocation(): Promise<boolean | undefined> {
    const position = await PermissionRepository.getLocation({ askGPS: true });
    const { lat, lng } = currentStore.getCurrentStore();
    const distance = position && getDistanceFromLatLonInKm(position.latitude, position.longitude, lat, lng);
    const isInside =
      distance !== undefined && (await QuickEcommerceRepository.checkDistanceQEZone(distance * 1000));
    runInAction(() => {
      this.distanceToStore = distance;
      this.availableQEZone = isInside ?? false;
    });
    return isInside;
  }
}
