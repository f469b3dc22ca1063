import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { mainApi } from "~/core/mainApi";
import { type NewCategory, readNewCategory } from "~/model/product/NewCategory";

export const CategoryRepository = {
  /** The category tree of the current store. */
  async fetchCategoryNewList(): Promise<NewCategory[] | undefined> {
    if (GlobalConfig.storeId <= 0) return undefined;
    return mainApi.post(
      "/order2/ListCategoryNew",
      () => ({ ...GlobalConfig.currentSecureMap, store: currentStore.getCurrentStore().siteCode }),
      answer => answer.list("categories", readNewCategory, []),
      { timeout: 10_000 },
    );
  },
};
