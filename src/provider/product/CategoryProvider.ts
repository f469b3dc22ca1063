import { makeAutoObservable, observableRef, runInAction } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import type { NewCategory } from "~/model/product/NewCategory";
import { CategoryRepository } from "~/repository/product/CategoryRepository";

/** The categories of the current store, and which of them the category tab shows. */
export class CategoryProvider {
  readonly categoryResponse = new ApiResponse<NewCategory[]>();
  /** The last tree that could be loaded. */
  categoryList: NewCategory[] = [];
  /** None shows the products of all. */
  selectedSideCategory?: NewCategory;

  constructor() {
    makeAutoObservable(this, { categoryList: observableRef, selectedSideCategory: observableRef });
  }

  async fetchCategory(): Promise<void> {
    await this.categoryResponse.load(CategoryRepository.fetchCategoryNewList);
    const { data } = this.categoryResponse;
    if (data) runInAction(() => (this.categoryList = data));
  }

  chooseCateFromSide(category?: NewCategory): void {
    this.selectedSideCategory = category;
  }
}
