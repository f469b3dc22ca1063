/*
 * Loads the categories of the current store, either as a whole tree or page by page. Both requests
 * name the store by its siteCode, which is read when mainApi calls the function that makes the
 * body or the query.
 */
import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { mainApi } from "~/core/mainApi";
import { type CategoryPage, readCategoryPage } from "~/model/product/ECMCategory";
import { type NewCategory, readNewCategory } from "~/model/product/NewCategory";

export const CategoryRepository = {
  /** The category tree of the current store. */
  async fetchCategoryNewList(): Promise<NewCategory[] | undefined> {
    // Without a positive store id no request goes out, and the caller gets undefined at once.
    if (GlobalConfig.storeId <= 0) return undefined;
    return mainApi.post(
      "/order2/ListCategoryNew",
      () => ({ ...GlobalConfig.currentSecureMap, store: currentStore.getCurrentStore().siteCode }),
      answer => answer.list("categories", readNewCategory, []),
      { timeout: 10_000 },
    );
  },

  /** A page of the current store's categories, from 1 on. */
  fetchCategoryList(page: number): Promise<CategoryPage | undefined> {
    return mainApi.get("/order2/ListCategory", readCategoryPage, {
      query: () => ({ page, store: currentStore.getCurrentStore().siteCode }),
      timeout: 10_000,
      retries: true,
    });
  },
};
