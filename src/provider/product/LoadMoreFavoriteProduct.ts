import { runInAction } from "mobx";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { FavoriteRepository } from "~/repository/product/FavoriteRepository";
import { type Page, PagedSource } from "~/ui/list/PagedSource";

/** The member's favourite products, page by page. */
export class LoadMoreFavoriteProduct extends PagedSource<ECMProduct> {
  remove(barcode: string): void {
    runInAction(() => (this.items = this.items.filter(product => product.barcode !== barcode)));
  }

  protected override async loadPage(pageIndex: number): Promise<Page<ECMProduct>> {
    const page = await FavoriteRepository.loadFavoriteProducts(pageIndex);
    if (!page) throw new Error("the favourites can't be had");
    const { products, totalPages } = page;
    return { items: products, hasMore: pageIndex < totalPages && products.length > 0 };
  }
}
