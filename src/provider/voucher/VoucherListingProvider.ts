import { makeAutoObservable, observableRef, runInAction } from "mobx";
import { dataOf } from "~/core/Answer";
import { ApiResponse } from "~/core/ApiResponse";
import type { Bond } from "~/core/bonds";
import { onSignOut } from "~/core/currentMember";
import { compare, type VoucherListing } from "~/model/voucher/VoucherListing";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { LoyaltyVoucherRepository, type VoucherFilter } from "~/repository/voucher/LoyaltyVoucherRepository";

/** The two lists of the programme: what costs nothing, and what is had for points. */
export type SelectVoucherMode = "Collect" | "PointVoucher";

export type SortByRadio = "NewestAdded" | "NearestEnd";

/** What was chosen on the filter sheet. */
export interface VoucherChoice extends VoucherFilter {
  sort?: SortByRadio;
}

const BONDS: Bond[] = ["store", "language", "member"];

/** What the loyalty programme offers in the current store. */
export class VoucherListingProvider {
  mode: SelectVoucherMode = "Collect";
  /** How the vouchers for points are narrowed and sorted. */
  choice: VoucherChoice = {};
  /** The brands whose vouchers are shown, in the order in which they were chosen; none shows all. */
  brandNames: string[] = [];
  /** All that there is. */
  readonly listing = new ApiResponse(() => this.searchAll(), BONDS, { isFresh: true });
  /** What the back end answers to the choice. Only its vouchers for points count. */
  private readonly narrowed = new ApiResponse(() => this.searchChosen(), BONDS, { isFresh: true });

  constructor() {
    makeAutoObservable<this, "narrowed">(this, {
      choice: observableRef,
      brandNames: observableRef,
      listing: false,
      narrowed: false,
    });
    onSignOut(() => {
      this.choice = {};
      this.mode = "Collect";
    });
  }

  switchVoucherType(mode: SelectVoucherMode): void {
    this.mode = mode;
  }

  /** Narrows and sorts the vouchers for points. */
  updateSelectedFilter(choice: VoucherChoice): void {
    this.choice = choice;
    if (this.pointListing === this.narrowed) void this.narrowed.load(() => this.searchChosen());
  }

  /** Shows the vouchers of a brand too, or no longer. */
  toggleBrand(name: string): void {
    const isOn = this.brandNames.includes(name);
    this.brandNames = isOn ? this.brandNames.filter(it => it !== name) : [...this.brandNames, name];
  }

  get brandVouchers(): VoucherLoyalty[] {
    const all = this.listing.data?.brands.vouchers ?? [];
    if (this.brandNames.length === 0) return all;
    return this.brandNames.flatMap(name => all.filter(({ brands }) => brands === name));
  }

  /** Where the vouchers for points come from. */
  get pointListing(): ApiResponse<VoucherListing> {
    return Object.values(this.choice).some(Boolean) ? this.narrowed : this.listing;
  }

  /** The newest first, unless the member wants to see what ends soon. */
  get pointVouchers(): VoucherLoyalty[] {
    const vouchers = [...(this.pointListing.data?.pointVouchers ?? [])];
    const byStart = vouchers.sort((one, other) => compare(other.startDate, one.startDate));
    if (this.choice.sort !== "NearestEnd") return byStart;
    return byStart.sort((one, other) => compare(one.endDate, other.endDate));
  }

  private async searchAll(): Promise<VoucherListing | undefined> {
    const listing = dataOf(await LoyaltyVoucherRepository.campaignSearch());
    // The brands come with the answer.
    const isThere = (name: string) => listing?.collectionBrands.some(({ brand }) => brand === name);
    runInAction(() => (this.brandNames = this.brandNames.filter(isThere)));
    return listing;
  }

  private async searchChosen(): Promise<VoucherListing | undefined> {
    const { sort, ...filter } = this.choice;
    return dataOf(await LoyaltyVoucherRepository.campaignSearch(filter));
  }
}
