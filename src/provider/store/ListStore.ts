import { makeAutoObservable } from "mobx";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { currentStore } from "~/core/currentStore";
import { getDistanceFromLatLonInKm } from "~/core/distance";
import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { appOneSignal } from "~/core/push/AppOneSignal";
import { untilRunEnds } from "~/core/read";
import { remoteSwitches } from "~/core/remoteSwitches";
import { StorageManager } from "~/core/storage/StorageManager";
import type { Store } from "~/model/store/Store";
import type { Position } from "~/platform/location";
import { firstPageFilled } from "~/provider/start/firstPageShown";
import { StoreRepository } from "~/repository/store/StoreRepository";

const { storeList } = currentStore;

/** Loads the chain's stores, puts them in order and makes one the current one; `currentStore` tells them. */
export class ListStore {
  /** Whether the list stands in the order of its distances. */
  sorted = false;
  /** Where the shopper was when the distances were last computed. */
  private position?: Position;
  private hasLoaded = false;

  constructor() {
    makeAutoObservable<this, "position" | "hasLoaded">(this, { position: false, hasLoaded: false });
    // A list that is still loading notices the change by itself.
    untilRunEnds(events.languageChanged.listen(() => this.hasLoaded && this.fetchStoreFromApi()));
  }

  /** Loads the list, at once from what the last start kept, and announces the current store again. */
  async fetchListStore(): Promise<void> {
    this.sorted = false;
    await storeList.load(async () => {
      const saved = await StoreRepository.savedListStore();
      if (!saved?.length) return StoreRepository.fetchListStore();
      void firstPageFilled().then(() => this.fetchStoreFromApi());
      return saved;
    });
    this.hasLoaded ||= storeList.isLoadFinish;
    if (storeList.isLoadFinish) appAnalytics.logUsingChooseStore("Stores_list_view");
    if (GlobalConfig.storeId !== -1) void events.storeChanged.announce(GlobalConfig.storeId);
  }

  async checkListStore(): Promise<void> {
    if (!storeList.isLoadFinish) await this.fetchListStore();
  }

  /** Puts a fresh list in the place of the one that is there, in the order and with the distances that it had. */
  async fetchStoreFromApi(): Promise<void> {
    const language = GlobalConfig.languageCode;
    const stores = await StoreRepository.fetchListStore();
    if (!stores?.length || language !== GlobalConfig.languageCode) return;
    storeList.completed(stores);
    if (this.position) this.sort(this.position.latitude, this.position.longitude);
  }

  /** Makes a store the current one and announces it, also when it was so before. */
  async saveStoreID(id: number): Promise<void> {
    GlobalConfig.storeId = id;
    void events.storeChanged.announce(id);
    const stored = StorageManager.setStorage("store_id", id);
    appOneSignal.sendTagsStore(id);
    appAnalytics.setUserProperty("store_id", `${id}`);
    currentStore.lastCurrentStore = currentStore.getCurrentStore();
    await stored;
  }

  /** Computes every store's distance from a point and puts the nearest first. With road distances on, the order stays. */
  sort(latitude: number, longitude: number): void {
    const stores = this.measure(latitude, longitude);
    if (!stores) return;
    if (!remoteSwitches.getDistanceMatrix) {
      stores.sort((a, b) => distanceOf(a) - distanceOf(b));
      this.sorted = true;
    }
    storeList.completed(stores);
  }

  /** Computes every store's distance and gives the nearest store, the later one of two; the order stays. */
  sortLinear(latitude: number, longitude: number): Store | undefined {
    const stores = this.measure(latitude, longitude);
    if (stores) storeList.completed(stores);
    return stores?.reduce((nearest, store) => (distanceOf(store) <= distanceOf(nearest) ? store : nearest));
  }

  /** The nearest store, the earlier one of two. None when there are no stores. */
  getNearestStoreBy(latitude: number, longitude: number): Store | undefined {
    const stores = this.measure(latitude, longitude);
    return stores?.reduce((nearest, store) => (distanceOf(store) < distanceOf(nearest) ? store : nearest));
  }

  /** The stores of the north (1), the centre (2) or the south (3) whose name contains the text. */
  getStoreByThreeRegion(region: number, search = ""): Store[] | undefined {
    const regions = [1, 4, 6].includes(region) ? [1, 4, 6] : region === 2 ? [2] : [3, 5, 7];
    return storeList.isLoadFinish
      ? storeList.data?.filter(
          store =>
            regions.includes(store.regionID) && store.name.toLowerCase().includes(search.toLowerCase()),
        )
      : undefined;
  }

  /** Whether a store sells online; the current one where none is named. */
  enableOrderOnline(storeId = GlobalConfig.storeId): boolean {
    return GlobalConfig.appInfo?.orderStores.includes(storeId) ?? false;
  }

  /** The loaded stores with their distances from a point; none when there are none. */
  private measure(latitude: number, longitude: number): Store[] | undefined {
    this.position = { latitude, longitude };
    const stores = storeList.isLoadFinish ? storeList.data : undefined;
    if (!stores?.length) return undefined;
    return stores.map(store => ({
      ...store,
      distance: getDistanceFromLatLonInKm(latitude, longitude, store.lat, store.lng),
    }));
  }
}

const distanceOf = (store: Store) => store.distance ?? Number.POSITIVE_INFINITY;
