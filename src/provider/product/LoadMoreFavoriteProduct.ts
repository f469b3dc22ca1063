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
  /** Whether the back end's pages have moved up since the last one came, so that the next one would leave some out. */
  private hasMoved = false;

  remove(barcode: string): void {
    this.hasMoved = true;
    runInAction(() => (this.items = this.items.filter(product => product.barcode !== barcode)));
  }

  protected override async loadPage(pageIndex: number): Promise<Page<ECMProduct>> {
    const isAfterMove = this.hasMoved && pageIndex > 1;
    const before = isAfterMove ? await load(pageIndex - 1) : undefined;
    const { products, totalPages } = await load(pageIndex);
    this.hasMoved = false;
    const known = new Set(pageIndex > 1 ? this.items.map(({ barcode }) => barcode) : []);
    const items = [...(before?.products ?? []), ...products].filter(({ barcode }) => !known.has(barcode));
    return { items, hasMore: pageIndex < totalPages && products.length > 0 };
  }
}

async function load(pageIndex: number) {
  const page = await FavoriteRepository.loadFavoriteProducts(pageIndex);
  if (!page) throw new Error("the favourites can't be had");
  return page;
}
