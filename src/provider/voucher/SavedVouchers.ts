import { makeAutoObservable, observable } from "mobx";
import { onSignOut } from "~/core/currentMember";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";

/** What names a voucher. */
type Named = Pick<VoucherLoyalty, "vouchersType" | "campaignId" | "id">;

/** What the member has saved since the lists were loaded. Every page that shows such a voucher knows it at once. */
export class SavedVouchers {
  private readonly names = observable.set<string>();

  constructor() {
    makeAutoObservable(this);
    onSignOut(() => this.names.clear());
  }

  has(voucher: VoucherLoyalty): boolean {
    return voucher.isSaved || this.names.has(nameOf(voucher));
  }

  add(voucher: Named): void {
    this.names.add(nameOf(voucher));
  }
}

const nameOf = ({ vouchersType, campaignId, id }: Named) => `${vouchersType} ${campaignId || id}`;
