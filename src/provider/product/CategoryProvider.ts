import { makeAutoObservable, observableRef } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import type { NewCategory } from "~/model/product/NewCategory";
import { CategoryRepository } from "~/repository/product/CategoryRepository";

/** The categories of the current store, and which of them the category tab shows. */
export class CategoryProvider {
  readonly categoryResponse = new ApiResponse(CategoryRepository.fetchCategoryNewList, ["store", "language"]);
  /** None shows the products of all. */
  selectedSideCategory?: NewCategory;

  constructor() {
    makeAutoObservable(this, { selectedSideCategory: observableRef });
  }

  chooseCateFromSide(category?: NewCategory): void {
    this.selectedSideCategory = category;
  }
}
