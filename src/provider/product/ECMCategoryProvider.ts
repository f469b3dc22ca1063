import { makeAutoObservable, runInAction } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import { StorageManager } from "~/core/storage/StorageManager";
import type { ECMCategory } from "~/model/product/ECMCategory";
import { CategoryRepository } from "~/repository/product/CategoryRepository";

const KEY = "ecm_category_layout";

/** All categories of the current store in one list, and whether it stands in a grid. No page shows it yet. */
export class ECMCategoryProvider {
  readonly categories = new ApiResponse(loadAll, ["store", "language"]);
  isGridView = false;

  constructor() {
    makeAutoObservable(this, { categories: false });
    void this.getUserView();
  }

  private async getUserView(): Promise<void> {
    const stored = await StorageManager.getObjectByKey(KEY);
    if (typeof stored === "boolean") runInAction(() => (this.isGridView = stored));
    else await StorageManager.setStorage(KEY, false);
  }
}

/** Without the first page there is nothing; a later one that can't be had is left out. */
async function loadAll(): Promise<ECMCategory[] | undefined> {
  const first = await CategoryRepository.fetchCategoryList(1);
  if (!first) return undefined;
  const categories: ECMCategory[] = [...first.categories];
  for (let page = 2; page <= first.totalPages; page++) {
    categories.push(...((await CategoryRepository.fetchCategoryList(page))?.categories ?? []));
  }
  return categories;
}
