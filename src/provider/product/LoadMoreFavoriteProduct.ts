import { runInAction } from "mobx";
import type { Bond } from "~/core/bonds";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { FavoriteRepository } from "~/repository/product/FavoriteRepository";
import { type Page, PagedSource } from "~/ui/list/PagedSource";

/** The member's favourite products. Each tile and page shows whether its product is one of them. */
export class LoadMoreFavoriteProduct extends PagedSource<ECMProduct> {
  protected override readonly bonds: readonly Bond[] = ["store", "language", "member"];
  /** Hearts that were tapped since it was loaded are in none of its pages. */
  protected override readonly isFresh = true;
  protected override readonly isWhole = true;

  remove(barcode: string): void {
    runInAction(() => (this.items = this.items.filter(product => product.barcode !== barcode)));
    // The back end's pages have moved up, so that the next one would leave some out.
    if (this.hasMore) void this.refreshInPlace();
  }

  protected override async loadPage(pageIndex: number): Promise<Page<ECMProduct>> {
    const page = await FavoriteRepository.loadFavoriteProducts(pageIndex);
    if (!page) throw new Error("the favourites can't be had");
    // One that was marked meanwhile has moved the others down.
    const known = new Set(pageIndex > 1 ? this.items.map(({ barcode }) => barcode) : []);
    const items = page.products.filter(({ barcode }) => !known.has(barcode));
    return { items, hasMore: pageIndex < page.totalPages && page.products.length > 0 };
  }
}
