import { makeAutoObservable, observableRef, reaction, runInAction } from "mobx";
import { type Answer, TOLD } from "~/core/Answer";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { currentMember, sameMember } from "~/core/currentMember";
import { read, untilRunEnds } from "~/core/read";
import { memberStorage } from "~/core/storage/memberStorage";
import { byStoreClocks } from "~/core/storeTime";
import { wait } from "~/core/wait";
import { formatDate } from "~/locale/formatTime";
import type { OrderRefusal, PlacedOrder } from "~/model/checkout/PlacedOrder";
import { paymentBy } from "~/model/checkout/payments";
import { type KnownOrder, OPEN_ORDER, type Sending, type SentOrder } from "~/model/checkout/SentOrder";
import { OrderRepository } from "~/repository/checkout/OrderRepository";
import { ECMProvider } from "../cart/ECMProvider";
import { GetPointProvider } from "../member/GetPointProvider";
import { ECMHistoryProvider } from "../order/ECMHistoryProvider";
import { findStanding } from "./findStanding";

/** How long an order waits for the list of those before it, in milliseconds. */
const PATIENCE = 4000;

type Request = () => Promise<Answer<PlacedOrder, OrderRefusal>>;

const today = () => formatDate(byStoreClocks().toISOString().slice(0, 10));

/**
 * The order that was sent last, until it is settled. There is one at a time, or the shopper would order, and pay, twice.
 * It outlives the app, which may be closed meanwhile, and the sign-in: the member may come back to it.
 */
export class OpenOrder {
  private sent?: { order: SentOrder; member?: string };
  private looking?: Promise<SentOrder | undefined>;
  private isOnItsWay = false;
  /** Whether it is written down. */
  private isKept = true;
  /** Resolves when it is known whether the member has left one earlier. */
  loaded = this.load();

  constructor() {
    makeAutoObservable<this, "sent" | "looking" | "isOnItsWay" | "isKept">(this, {
      sent: observableRef,
      looking: false,
      isOnItsWay: false,
      isKept: false,
      loaded: false,
    });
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

  /** Takes the place of what is known of it. False where the phone has no room to write it down. */
  async set(order: SentOrder | undefined): Promise<boolean> {
    const member = currentMember();
    this.sent = order && { order, member };
    this.isKept = await memberStorage.keep(OPEN_ORDER, order, member);
    return this.isKept;
  }

  /**
   * Sends an order, and notes how it stands with whatever comes of that. Where the answer gets lost, or tells of a failure,
   * the back end may have taken it all the same.
   */
  send(sending: Sending, request: Request): ReturnType<Request> {
    this.isOnItsWay = true;
    return this.sendNow(sending, request).finally(() => {
      this.isOnItsWay = false;
    });
  }

  /**
   * Asks the back end how it stands. Who asks at the same time gets the same answer. Nothing while it is on its way: who
   * has sent it hears first.
   */
  async look(): Promise<SentOrder | undefined> {
    if (this.isOnItsWay) return undefined;
    this.looking ??= this.ask().finally(() => {
      this.looking = undefined;
    });
    return this.looking;
  }

  /** Has the back end call it off. Where that can't be done, the order tells how it stands by now. */
  async callOff({ id }: KnownOrder): Promise<Answer<true>> {
    const answer = await OrderRepository.cancelOrder(id);
    const { order } = this;
    if (order?.id !== id) return answer;
    if ("data" in answer) void this.set({ ...order, state: "off" });
    else if (answer !== TOLD) await this.ask();
    return answer;
  }

  /**
   * Ends with an order for which nothing is left to do. False where there is, and where that was done already: who settles
   * an order tells the shopper.
   */
  settle(order: SentOrder | undefined): order is KnownOrder {
    if ((order?.state !== "done" && order?.state !== "off") || this.order?.id !== order.id) return false;
    void this.set(undefined);
    void read(ECMHistoryProvider).histories.load();
    if (order.state === "off") {
      // The points that it took are the member's again.
      void read(GetPointProvider).pointResponse.load();
      return true;
    }
    const { id, lines, storeId, storeName, total, paymentType } = order;
    const payment = { paymentType: paymentBy(paymentType).reportedAs };
    void appAnalytics.logOrderOnlineEcommercePurchase(lines, storeName, `${id}`, total, payment);
    // The shopper may be in another store by now, or have started the app in one.
    read(ECMProvider).onCheckOut(lines, storeId);
    return true;
  }

  private async sendNow(sending: Sending, request: Request): ReturnType<Request> {
    const isSame = sameMember();
    const { histories } = read(ECMHistoryProvider);
    // One that the checkout still waits for is as good.
    const listed = histories.status === "loading" ? histories.get() : histories.load();
    await Promise.race([listed, wait(PATIENCE)]);
    // The list's answer may have ended the session.
    if (!isSame()) return TOLD;
    const before = histories.data?.map(({ id }) => id);
    const sent = { ...sending, day: today(), sentAt: Date.now(), before };
    // From here on the back end may have it, also when the app is closed before the answer comes.
    const isKept = await this.set({ ...sent, state: "sent" });
    if (!isSame()) return TOLD;
    // It may be paid after the app was closed, and the app must know of it then.
    if (!isKept && sent.paymentType !== "cod") return { failure: "opc_no_room", isLost: false };
    const answer = await request();
    if ("data" in answer)
      void this.set({ ...sent, ...answer.data, state: sent.paymentType === "cod" ? "done" : "unpaid" });
    else if (answer !== TOLD) await this.ask();
    return answer;
  }

  private async ask(): Promise<SentOrder | undefined> {
    await this.loaded;
    await this.load();
    const { order } = this;
    const found = order && (await findStanding(order));
    // It may be settled meanwhile, or another member be signed in.
    if (found && this.order === order && found.state !== order.state) void this.set(found);
    return this.order;
  }

  /** Takes up what is written down: another window of the browser may have settled the order, or sent a later one. */
  private async load(): Promise<void> {
    const [member, { order: before }] = [currentMember(), this];
    const kept = (await memberStorage.find(OPEN_ORDER)) as SentOrder | undefined;
    // What is found days later is another one.
    const isGone = kept?.state === "missing" && kept.day !== today();
    const order = Array.isArray(kept?.lines) && !isGone ? kept : undefined;
    runInAction(() => {
      // What has been noted meanwhile is later.
      const isLate = member !== currentMember() || this.order !== before;
      const isKnown = before && (order ? order.id === before.id : !this.isKept);
      if (!isLate && !isKnown) this.sent = order && { order, member };
    });
  }
}
