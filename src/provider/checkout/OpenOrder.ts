import { makeAutoObservable, observableRef, runInAction } from "mobx";
import { currentMember, onSignOut } from "~/core/currentMember";
import { StorageManager } from "~/core/storage/StorageManager";
import type { PlacedOrder } from "~/model/checkout/PlacedOrder";
import type { PaymentType } from "~/model/checkout/payments";
import type { ECMProduct } from "~/model/product/ECMProduct";

const KEY = "open_order";

/**
 * An order on its way, as much as the app needs to know when it is started anew. It has no number until the back end has
 * answered.
 */
export interface SentOrder extends Partial<PlacedOrder> {
  /** In dong. */
  total: number;
  /** The orders of the same sum that there were before it, where the list could be had. */
  earlier?: number[];
  paymentType: PaymentType;
  isInstantDelivery: boolean;
  storeId: number;
  storeName: string;
  lines: ECMProduct[];
  /** Whether the shopper has looked at the orders since. Whoever then wants another one may have it. */
  isSeen?: boolean;
}

/**
 * The order that was sent and isn't known to be paid, called off or refused. There is one at a time: it must be settled
 * before the next one, or the shopper would order, and pay, twice. It outlives the app, which may be closed meanwhile.
 */
export class OpenOrder {
  order?: SentOrder;
  /** Resolves when it is known whether an earlier run has left one. */
  readonly loaded = this.load();

  constructor() {
    makeAutoObservable(this, { order: observableRef, loaded: false });
    onSignOut(() => this.set(undefined));
  }

  /** Takes the place of what is known of it. Nothing, once it is settled. */
  set(order: SentOrder | undefined): void {
    this.order = order;
    const kept = order && JSON.stringify({ order, member: currentMember() });
    void (kept ? StorageManager.setStorage(KEY, kept) : StorageManager.clearStorageByKey(KEY));
  }

  private async load(): Promise<void> {
    const kept = await StorageManager.getObjectByKey(KEY).catch(() => undefined);
    if (typeof kept !== "string") return;
    const { order, member } = JSON.parse(kept);
    runInAction(() => {
      if (member === currentMember()) this.order ??= order;
    });
  }
}
