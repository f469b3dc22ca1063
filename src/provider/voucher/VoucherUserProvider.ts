import { makeAutoObservable } from "mobx";
import { memberData } from "~/core/memberData";
import type { VoucherItem } from "~/model/voucher/VoucherItem";
import { type MappingVoucherResponse, VoucherRepository } from "~/repository/voucher/VoucherRepository";

/** The shop's vouchers, as they are for whoever is signed in. */
export class VoucherUserProvider {
  readonly listVouchers = memberData<VoucherItem[]>({ checkLanguage: true, checkStore: true });

  constructor() {
    makeAutoObservable(this);
  }

  async fetchListVouchers({ getMyVoucher = false } = {}): Promise<void> {
    await this.listVouchers.load(() => VoucherRepository.fetchAllVoucher(getMyVoucher));
  }

  /** Gives the customer the voucher that a push message told of. */
  mappingVoucher(type: number, voucherId: number): Promise<MappingVoucherResponse> {
    return VoucherRepository.mappingVoucher(type, voucherId);
  }

  /** Shows the vouchers of who has just signed in. */
  async refreshVoucher(): Promise<void> {
    await this.fetchListVouchers();
  }
}
