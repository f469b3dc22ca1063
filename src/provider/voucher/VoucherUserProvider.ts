import { ApiResponse } from "~/core/ApiResponse";
import { GlobalConfig } from "~/core/GlobalConfig";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { VoucherServiceRepository } from "~/repository/voucher/VoucherServiceRepository";
import { VoucherSource } from "./VoucherSource";

/** The shop's vouchers, as they are for whoever is signed in. Pages show only `listVouchers` yet. */
export class VoucherUserProvider {
  readonly listVouchers = new ApiResponse(
    async () => (await VoucherRepository.fetchPage("all", 1))?.vouchers,
    ["store", "language", "member"],
  );
  readonly savedVoucherSource = new VoucherSource("isSaved");
  readonly allVoucherSource = new VoucherSource("all");
  /** The member's vouchers, by what has become of them. */
  readonly serviceVouchers = new ApiResponse(VoucherServiceRepository.getMyVoucher, [
    "language",
    "members-only",
  ]);

  constructor() {
    if (GlobalConfig.isLogin) void this.serviceVouchers.get();
  }

  /** Loads everything anew, for who has just signed in with the shop. */
  async refreshVoucher(): Promise<void> {
    if (GlobalConfig.isLogin) await this.savedVoucherSource.refresh();
    await this.allVoucherSource.refresh();
    await this.listVouchers.load();
  }
}
