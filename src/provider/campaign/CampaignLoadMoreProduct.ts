import type { ECMProduct } from "~/model/product/ECMProduct";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { type Page, PagedSource } from "~/ui/list/PagedSource";

const PAGE_SIZE = 10;

/** The products of a scheme of a campaign, page by page. */
export class CampaignLoadMoreProduct extends PagedSource<ECMProduct> {
  constructor(
    private readonly campaignId: number,
    private readonly schemeId: number,
  ) {
    super();
  }

  protected override async loadPage(pageIndex: number): Promise<Page<ECMProduct>> {
    const products = await ECMCategoryRepository.fetchCampaignProductList(
      this.schemeId,
      this.campaignId,
      pageIndex,
    );
    if (!products) throw new Error("the products can't be had");
    // What has no price can't be bought, but counts towards the page.
    return { items: products.filter(({ price }) => price > 0), hasMore: products.length >= PAGE_SIZE };
  }
}
