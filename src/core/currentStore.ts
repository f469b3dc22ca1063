import type { Store } from "~/model/store/Store";
import { ApiResponse } from "./ApiResponse";
import { GlobalConfig } from "./GlobalConfig";
import { settings } from "./settings";

/** The chain's stores and the one that the shopper is in, for everybody. `ListStore` loads and sets them. */
class CurrentStore {
  /** The list depends on the language, not on the chosen store. */
  readonly storeList = new ApiResponse<Store[]>(undefined, ["language"]);
  /** Serves look-ups while the list loads again, say in another language. */
  lastCurrentStore?: Store;

  /** The current store, when the loaded list has it. For callers that a missing store must not stop. */
  findCurrentStore(): Store | undefined {
    return this.findStore(GlobalConfig.storeId);
  }

  /** The same, or the last one while the list loads again. */
  findCurrentOrLastStore(): Store | undefined {
    return this.findCurrentStore() ?? this.lastCurrentStore;
  }

  /** Any store of the loaded list. */
  findStore(id: number | undefined): Store | undefined {
    const { isLoadFinish, data } = this.storeList;
    return isLoadFinish ? data?.find(store => store.storeID === id) : undefined;
  }

  getCurrentStore(): Store {
    return this.getStoreByID(GlobalConfig.storeId);
  }

  getStoreByID(id: number): Store {
    const store = this.findStore(id) ?? this.lastCurrentStore;
    if (!store) throw new Error(`no store ${id}`);
    return store;
  }

  /** Whom a shopper in the current store calls: the store, or else the chain. */
  get hotline(): string {
    return this.findCurrentStore()?.phoneNumber || settings.hotline;
  }
}

export const currentStore = new CurrentStore();
