import { makeAutoObservable, observableRef } from "mobx";
import { dataOf } from "~/core/Answer";
import { ApiResponse } from "~/core/ApiResponse";
import { onSignOut } from "~/core/currentMember";
import { read } from "~/core/read";
import { isExcluded, withVoucher } from "~/model/voucher/exclusion";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { checkEqual, codeOf } from "~/model/voucher/voucherFacts";
import { LoyaltyVoucherRepository } from "~/repository/voucher/LoyaltyVoucherRepository";
import { ECMProvider } from "../cart/ECMProvider";
import { seeCart } from "./addToCart";

/** The vouchers that the member can use for the cart, and those that are chosen. */
export class VoucherSelectableProvider {
  readonly vouchers = new ApiResponse(
    async () => {
      const [answer] = await Promise.all([LoyaltyVoucherRepository.couponCheckout(), seeCart()]);
      return dataOf(answer);
    },
    ["store", "language", "members-only"],
    { isFresh: true },
  );
  /** What the member has chosen since the page was opened. */
  private changed?: VoucherLoyalty[];

  constructor() {
    makeAutoObservable<this, "changed">(this, { vouchers: false, changed: observableRef });
    onSignOut(() => this.takeFromCart());
  }

  /** Until something is chosen, these are the vouchers of the cart. */
  get selected(): VoucherLoyalty[] {
    return this.changed ?? read(ECMProvider).vouchers;
  }

  /** Loads the vouchers anew, and begins with those of the cart. */
  async fetchSelectableVoucherList(): Promise<void> {
    this.takeFromCart();
    await this.vouchers.load();
  }

  takeFromCart(): void {
    this.changed = undefined;
  }

  isSelected(voucher: VoucherLoyalty): boolean {
    return this.selected.some(other => checkEqual(other, voucher));
  }

  /** Whether a voucher goes together with the chosen ones. One that is chosen can always be left out again. */
  isSelectable(voucher: VoucherLoyalty): boolean {
    return this.isSelected(voucher) || !this.selected.some(other => isExcluded(voucher, other));
  }

  /** Chooses a voucher in the place of those that don't go with it, or leaves it out. */
  selectCoupon(voucher: VoucherLoyalty, isSelected: boolean): void {
    const others = this.selected.filter(other => !checkEqual(other, voucher));
    this.changed = isSelected ? withVoucher(others, voucher) : others;
  }

  /** Goes on with a voucher that the cart has got meanwhile. What was chosen stays, unless it doesn't go with it. */
  addFromCart(voucher: VoucherLoyalty): void {
    this.changed &&= withVoucher(this.changed, voucher);
  }

  /** The offered voucher with a code, whatever names it so: the shop, the till or the programme. */
  findByCode(code: string): VoucherLoyalty | undefined {
    const wanted = code.toUpperCase();
    const { delivery = [], discount = [], programme = [] } = this.vouchers.data ?? {};
    return [...delivery, ...discount, ...programme].find(voucher =>
      [voucher.code, codeOf(voucher)].some(name => name.toUpperCase() === wanted),
    );
  }

  /** Those of a list, with those of the cart that would belong there but aren't offered any more. */
  listOf(kind: "delivery" | "discount" | "programme"): VoucherLoyalty[] {
    const offered = this.vouchers.data?.[kind] ?? [];
    const others = read(ECMProvider).vouchers.filter(
      voucher => KINDS[voucher.vouchersType] === kind && !offered.some(one => checkEqual(one, voucher)),
    );
    return [...others, ...offered];
  }
}

const KINDS = {
  Delivery: "delivery",
  Voucher: "discount",
  PMH: "discount",
  FunderZuLoyalty: "discount",
  Loyalty: "programme",
} as const;
