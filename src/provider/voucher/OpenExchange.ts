import { makeAutoObservable, observableRef, reaction } from "mobx";
import { currentMember, sameMember } from "~/core/currentMember";
import { read, untilRunEnds } from "~/core/read";
import { memberStorage } from "~/core/storage/memberStorage";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { codeOf } from "~/model/voucher/voucherFacts";
import { MyWalletProvider } from "./MyWalletProvider";

const KEY = "open_exchange";
/**
 * Milliseconds after which nothing that was sent can still be under way: the back end may take the points a while after
 * the request has given up.
 */
const LONGEST = 5 * 60_000;

/** An exchange that was sent, as much as it takes to find out later whether it was done. */
export interface SentExchange {
  campaignId: number;
  /** The price. */
  point: number;
  member: string | undefined;
  /** The codes of the vouchers that the member had before. */
  before: string[];
  sentAt: number;
}

/**
 * The exchange whose answer got lost. It must be settled before the next one, or the member would pay twice. It outlives
 * the app, which may be closed meanwhile, and the sign-in: the member may come back to try again, after others.
 */
export class OpenExchange {
  private left?: SentExchange;
  /** Resolves when it is known whether the member has left one. */
  loaded = this.load();

  constructor() {
    makeAutoObservable<this, "left">(this, { left: observableRef, loaded: false });
    untilRunEnds(reaction(currentMember, () => (this.loaded = this.load())));
  }

  /** That of the member who is signed in. */
  get exchange(): SentExchange | undefined {
    return this.left?.member === currentMember() ? this.left : undefined;
  }

  /** Looks at what is written down. Another window of the browser may have left one. */
  async load(): Promise<void> {
    if (this.exchange) return;
    const isSame = sameMember();
    const kept = (await memberStorage.find(KEY)) as SentExchange | undefined;
    if (isSame()) this.leave(kept);
  }

  /**
   * Writes down what is about to be sent. Nothing where that can't be done, or the member's vouchers can't be had: nobody
   * could tell later.
   */
  async prepare(campaignId: number, point: number): Promise<SentExchange | undefined> {
    const isSame = sameMember();
    const vouchers = await findVouchers();
    if (!vouchers || !isSame()) return undefined;
    const before = vouchers.map(codeOf);
    const sent = { campaignId, point, member: currentMember(), before, sentAt: Date.now() };
    return (await memberStorage.keep(KEY, sent)) ? sent : undefined;
  }

  /** Nobody knows what has come of it. */
  leave(sent: SentExchange | undefined): void {
    this.left = sent;
  }

  settle(): void {
    this.left = undefined;
    void memberStorage.keep(KEY, undefined);
  }
}

/** The voucher that an exchange has brought. False where there was no exchange, nothing while nobody can know. */
export async function findExchanged(sent: SentExchange): Promise<VoucherLoyalty | false | undefined> {
  // The phone's clock may have been set meanwhile.
  const isOver = Math.abs(Date.now() - sent.sentAt) >= LONGEST;
  const vouchers = await findVouchers();
  const isNew = (voucher: VoucherLoyalty) =>
    voucher.campaignId === sent.campaignId && !sent.before.includes(codeOf(voucher));
  return vouchers?.find(isNew) ?? (vouchers && isOver ? false : undefined);
}

/** All that the member has and had. */
async function findVouchers(): Promise<VoucherLoyalty[] | undefined> {
  const { coupons, history } = read(MyWalletProvider);
  const [current, gone] = await Promise.all([coupons.load(), history.load()]);
  return current && gone && [...current, ...gone].filter(codeOf);
}
