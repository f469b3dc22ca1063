/*
 * Gets one page of the given type, drops the vouchers that aren't offered and tells by `hasMore`
 * whether to go on.
 */
import type { Bond } from "~/core/bonds";
import type { VoucherItem } from "~/model/voucher/VoucherItem";
import { VoucherRepository, type VoucherType } from "~/repository/voucher/VoucherRepository";
import { type Page, PagedSource } from "~/ui/list/PagedSource";

/** The shop's vouchers page by page: all that can be had, or those of the member that can be used. */
export class VoucherSource extends PagedSource<VoucherItem> {
  protected override readonly bonds: readonly Bond[] = ["store", "language", "member"];
  constructor(private readonly type: VoucherType) {
    super();
  }

  protected override async loadPage(pageIndex: number): Promise<Page<VoucherItem>> {
    const page = await VoucherRepository.fetchPage(this.type, pageIndex);
    // Without the throw a failed request would pass for an empty last page.
    if (!page) throw new Error("the vouchers can't be had");
    const items = page.vouchers.filter(voucher => this.isOffered(voucher));
    // Counted after filtering: a page 1 of 3 with nothing but disabled vouchers ends the list.
    return { items, hasMore: items.length > 0 && pageIndex < page.totalPages };
  }

  private isOffered({ disabled, display, isSaved, statusVllCode, vllCode }: VoucherItem): boolean {
    if (disabled !== 0) return false;
    if (this.type === "all") return true;
    // Both must hold: status 2 with an empty code is still offered.
    const isTakenByTill = statusVllCode !== 0 && vllCode !== "";
    return (display !== 0 || isSaved) && !isTakenByTill;
  }
}
