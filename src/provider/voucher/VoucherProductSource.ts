import type { ECMProduct } from "~/model/product/ECMProduct";
import type { ProductPage } from "~/model/product/ProductPage";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { ECMCategoryRepository, PAGE_SIZE } from "~/repository/product/ECMCategoryRepository";
import { type Page, PagedSource } from "~/ui/list/PagedSource";
import { pageOf } from "../product/pageOf";

/** The products for which a voucher can be used, page by page. */
export class VoucherProductSource extends PagedSource<ECMProduct> {
  constructor(private readonly voucher: VoucherLoyalty) {
    super();
  }

  protected override async loadPage(pageIndex: number): Promise<Page<ECMProduct>> {
    return pageOf(await fetchVoucherProducts(this.voucher, pageIndex), PAGE_SIZE);
  }
}

/** Gift vouchers have their own list; all others share one. */
export function fetchVoucherProducts(
  { vouchersType, id = 0 }: VoucherLoyalty,
  page: number,
): Promise<ProductPage | undefined> {
  return ECMCategoryRepository.fetchVoucherProductList(vouchersType === "PMH" ? "PMH" : "Voucher", page, id);
}
