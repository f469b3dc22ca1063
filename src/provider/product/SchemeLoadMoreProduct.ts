import type { ECMProduct } from "~/model/product/ECMProduct";
import type { ProductPage } from "~/model/product/ProductPage";
import { type Page, PagedSource } from "~/ui/list/PagedSource";
import { pageOf } from "./pageOf";

const PAGE_SIZE = 10;

/** The products of a scheme of a campaign or a stall, page by page. */
export class SchemeLoadMoreProduct extends PagedSource<ECMProduct> {
  constructor(private readonly fetchProducts: (page: number) => Promise<ProductPage | undefined>) {
    super();
  }

  protected override async loadPage(pageIndex: number): Promise<Page<ECMProduct>> {
    return pageOf(await this.fetchProducts(pageIndex), PAGE_SIZE);
  }
}
