import { ApiResponse } from "~/core/ApiResponse";
import type { VoucherItem } from "~/model/voucher/VoucherItem";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";

/** The shop's vouchers, as they are for whoever is signed in. */
export class VoucherUserProvider {
  readonly listVouchers = new ApiResponse<VoucherItem[]>(undefined, ["store", "language", "member"]);

  /** All that there are, or only those that the member has saved. */
  fetchListVouchers({ getMyVoucher = false } = {}): Promise<VoucherItem[] | undefined> {
    return this.listVouchers.load(() => VoucherRepository.fetchAllVoucher(getMyVoucher));
  }
}
