import { makeObservable, observable, runInAction } from "mobx";
import type { ECMFilter } from "~/model/product/ECMFilter";
import type { ECMProduct } from "~/model/product/ECMProduct";
import {
  ECMCategoryRepository,
  PAGE_SIZE,
  type ProductListOptions,
} from "~/repository/product/ECMCategoryRepository";
import { type Page, PagedSource } from "~/ui/list/PagedSource";
import { pageOf } from "./pageOf";

interface Query {
  filter: ECMFilter;
  options: ProductListOptions;
}

const NOTHING: Page<ECMProduct> = { items: [], hasMore: false };

/** The products of a filter, page by page. A search that finds nothing gives others instead. */
export class ECMLoadMoreProduct extends PagedSource<ECMProduct> {
  /** Whether the search found nothing, and these are others. */
  isFallback = false;
  /** What gave the first page, and so gives the next ones. */
  private query: Query;

  constructor(
    private filter: ECMFilter = {},
    private readonly options: ProductListOptions = {},
  ) {
    super();
    this.query = { filter, options };
    makeObservable(this, { isFallback: observable });
  }

  /** Begins anew with the products of a filter, as soon as they are looked at. */
  restart(filter: ECMFilter): void {
    this.filter = filter;
    this.empty();
  }

  protected override async loadPage(pageIndex: number): Promise<Page<ECMProduct>> {
    return pageIndex === 1 ? this.findFirst() : ask(this.query, pageIndex);
  }

  private async findFirst(): Promise<Page<ECMProduct>> {
    const { filter } = this;
    const queries = [{ filter, options: this.options }, ...this.fallbacks()];
    for (const query of queries) {
      const page = await ask(query, 1);
      // Another filter has been asked for meanwhile.
      if (filter !== this.filter) return NOTHING;
      if (page.items.length === 0 && !page.hasMore) continue;
      this.query = query;
      runInAction(() => (this.isFallback = query !== queries[0]));
      return page;
    }
    runInAction(() => (this.isFallback = false));
    return NOTHING;
  }

  /** What a search that finds nothing goes on with: its first word, then anything. */
  private fallbacks(): Query[] {
    if (!this.filter.search) return [];
    const filter = { ...this.filter, search: this.filter.search.split(" ")[0] };
    return [
      { filter, options: this.options },
      { filter, options: { ...this.options, list: "random" } },
    ];
  }
}

async function ask({ filter, options }: Query, page: number): Promise<Page<ECMProduct>> {
  return pageOf(
    await ECMCategoryRepository.fetchProductList(filter, page, { couponsId: 0, ...options }),
    PAGE_SIZE,
  );
}
