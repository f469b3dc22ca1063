import { action, makeObservable, observable, observableRef, reaction } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import { GlobalConfig } from "~/core/GlobalConfig";
import { untilRunEnds } from "~/core/read";
import type { ECMFilter } from "~/model/product/ECMFilter";
import type { NewCategory } from "~/model/product/NewCategory";
import { CategoryRepository } from "~/repository/product/CategoryRepository";
import { ECMLoadMoreProduct } from "./ECMLoadMoreProduct";

/** The categories of the current store, and the products that the category tab shows. */
export class CategoryProvider {
  readonly categoryResponse = new ApiResponse(CategoryRepository.fetchCategoryNewList, ["store", "language"]);
  readonly productSource = new ECMLoadMoreProduct();
  /** None shows the products of all, or those of a filter that another screen has asked for. */
  selectedSideCategory?: NewCategory;
  /** Grows when another screen has changed the selection, which the column then brings into sight. */
  requests = 0;

  constructor() {
    makeObservable(this, {
      selectedSideCategory: observableRef,
      requests: observable,
      chooseCateFromSide: action,
      showFilter: action,
    });
    // The selection is one of the store's categories, with its name.
    untilRunEnds(
      reaction(
        () => [GlobalConfig.storeId, GlobalConfig.languageCode].join("/"),
        () => this.restart(),
      ),
    );
  }

  /** Shows a category that was tapped. A second tap starts only one with others inside it anew. */
  chooseCateFromSide(category: NewCategory): void {
    const isChosen = category.id === this.selectedSideCategory?.id;
    if (isChosen && category.children.length === 0) return;
    this.selectedSideCategory = category;
    this.productSource.restart({ category: category.id });
  }

  /** Shows what another screen asks for. */
  showFilter(filter: ECMFilter = {}): void {
    this.selectedSideCategory = undefined;
    this.requests++;
    this.productSource.restart(filter);
  }

  private restart(): void {
    this.selectedSideCategory = undefined;
    this.productSource.restart({});
  }
}
