/*
 * Holds a member's current and past vouchers as two separately loaded answers, and derives the
 * sorted wallet from the current ones and the member's choice. OpenExchange loads both to tell
 * whether an exchange brought a new voucher, so neither may leave out vouchers unnoticed.
 */
import { makeAutoObservable, observableRef } from "mobx";
import { dataOf } from "~/core/Answer";
import { ApiResponse } from "~/core/ApiResponse";
import { compare } from "~/model/voucher/VoucherListing";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { expiryOf } from "~/model/voucher/voucherFacts";
import { LoyaltyVoucherRepository } from "~/repository/voucher/LoyaltyVoucherRepository";
import type { VoucherChoice } from "./VoucherListingProvider";

/** The vouchers that a member has, and those that are gone. */
export class MyWalletProvider {
  /** How they are sorted. */
  choice: VoucherChoice = {};
  readonly coupons = new ApiResponse(
    async () => dataOf(await LoyaltyVoucherRepository.getCouponMyWallet()),
    ["store", "language", "members-only"],
  );
  readonly history = new ApiResponse(
    async () => dataOf(await LoyaltyVoucherRepository.getCouponHistory()),
    ["store", "language", "members-only"],
  );

  constructor() {
    // `choice` is compared by reference: replace it whole, as a change inside it goes unnoticed.
    makeAutoObservable(this, { choice: observableRef, coupons: false, history: false });
  }

  updateSelectedFilter(choice: VoucherChoice): void {
    this.choice = choice;
  }

  /** The newest first, unless the member wants to see what ends soon. */
  get walletCoupons(): VoucherLoyalty[] {
    // `sort` works in place, so a copy keeps the loaded list as it came. Before loading, the
    // result is empty.
    const coupons = [...(this.coupons.data ?? [])];
    if (this.choice.sort === "NearestEnd") {
      return coupons.sort((one, other) => compare(expiryOf(one), expiryOf(other)));
    }
    // The arguments are swapped to put the latest date first.
    return coupons.sort((one, other) => compare(other.dateCreated, one.dateCreated));
  }
}
