import { makeAutoObservable, runInAction } from "mobx";
import { currentStore } from "~/core/currentStore";
import { getDistanceFromLatLonInKm } from "~/core/distance";
import { QuickEcommerceRepository } from "~/repository/quick-commerce/QuickEcommerceRepository";
import { PermissionRepository } from "../permission/PermissionRepository";

/** The fast delivery of the current store, which goes only to who is near enough. */
export class QuickEcommerceProvider {
  /** Whether the shopper is near enough, as of the last look. */
  availableQEZone = false;
  /** In kilometres; none where the shopper's position isn't known. */
  distanceToStore?: number;

  constructor() {
    makeAutoObservable(this);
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
