/*
 * Feeds a paged list with the member's scan history, one fetch for each page index asked for,
 * under the language and member bonds.
 */
import type { Bond } from "~/core/bonds";
import type { ScannedReceipt } from "~/model/receipt/ScannedReceipt";
import { ScanReceiptRepo } from "~/repository/receipt/ScanReceiptRepo";
import { type Page, PagedSource } from "~/ui/list/PagedSource";

/** The receipts that the member has scanned, page by page. */
export class ScannedReceiptSource extends PagedSource<ScannedReceipt> {
  protected override readonly bonds: readonly Bond[] = ["language", "member"];
  protected override async loadPage(pageIndex: number): Promise<Page<ScannedReceipt>> {
    const page = await ScanReceiptRepo.fetchHistory(pageIndex);
    // A fetch that gives nothing must not pass for a page.
    if (!page) throw new Error("the scanned receipts can't be had");
    return page;
  }
}
