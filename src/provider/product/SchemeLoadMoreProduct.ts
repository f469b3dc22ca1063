import type { ECMProduct } from "~/model/product/ECMProduct";
import { type Page, PagedSource } from "~/ui/list/PagedSource";

const PAGE_SIZE = 10;

/** The products of a scheme of a campaign or a stall, page by page. */
export class SchemeLoadMoreProduct extends PagedSource<ECMProduct> {
  constructor(private readonly fetchProducts: (page: number) => Promise<ECMProduct[] | undefined>) {
    super();
  }

  protected override async loadPage(pageIndex: number): Promise<Page<ECMProduct>> {
    const products = await this.fetchProducts(pageIndex);
    if (!products) throw new Error("the products can't be had");
    // What has no price can't be bought, but counts towards the page.
    return { items: products.filter(({ price }) => price > 0), hasMore: products.length >= PAGE_SIZE };
  }
}
