import { makeAutoObservable, observableRef, reaction, runInAction } from "mobx";
import { currentMember } from "~/core/currentMember";
import { untilRunEnds } from "~/core/read";
import { memberStorage } from "~/core/storage/memberStorage";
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
  /** Whether the back end was asked to call it off, and may still do so. */
  mayBeOff?: boolean;
}

/**
 * The order that was sent and isn't known to be paid, called off or refused. There is one at a time: it must be settled
 * before the next one, or the shopper would order, and pay, twice. It outlives the app, which may be closed meanwhile,
 * and the sign-in: the member may come back to it.
 */
export class OpenOrder {
  private sent?: { order: SentOrder; member?: string };
  /** Resolves when it is known whether the member has left one earlier. */
  loaded = this.load();

  constructor() {
    makeAutoObservable<this, "sent">(this, { sent: observableRef, loaded: false });
    untilRunEnds(
      reaction(currentMember, member => {
        if (member !== undefined) this.loaded = this.load();
      }),
    );
  }

  /** That of the member who is signed in. */
  get order(): SentOrder | undefined {
    return this.sent?.member === currentMember() ? this.sent?.order : undefined;
  }

  /** Takes the place of what is known of it. Nothing, once it is settled. */
  set(order: SentOrder | undefined): void {
    const member = order || !this.sent ? currentMember() : this.sent.member;
    this.sent = order && { order, member };
    void memberStorage.keep(KEY, order, member);
  }

  private async load(): Promise<void> {
    const member = currentMember();
    const kept = (await memberStorage.find(KEY)) as SentOrder | undefined;
    const order = Array.isArray(kept?.lines) ? kept : undefined;
    runInAction(() => {
      if (member === currentMember() && !this.order) this.sent = order && { order, member };
    });
  }
}
