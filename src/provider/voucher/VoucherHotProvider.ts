import { ApiResponse } from "~/core/ApiResponse";
import { VoucherServiceRepository } from "~/repository/voucher/VoucherServiceRepository";

/** The vouchers of the moment. They are asked for by who shows them. */
export class VoucherHotProvider {
  readonly hotVouchers = new ApiResponse(VoucherServiceRepository.getListHotVoucher, ["language"]);
}
