import { ApiResponse } from "~/core/ApiResponse";
import { VoucherServiceRepository } from "~/repository/voucher/VoucherServiceRepository";

/** The vouchers of the moment. No page shows them yet. */
export class VoucherHotProvider {
  readonly hotVouchers = new ApiResponse(VoucherServiceRepository.getListHotVoucher, ["language"]);
}
