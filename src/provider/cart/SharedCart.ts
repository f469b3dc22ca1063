import { action, makeObservable, observable, observableRef, reaction, runInAction, when } from "mobx";
import { currentMember } from "~/core/currentMember";
import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { inThisRun, read, untilRunEnds } from "~/core/read";
import { whenBack } from "~/core/whenBack";
import { activeLevel } from "~/model/cart/PWPItem";
import {
  type Cart,
  type CartAnswer,
  type ResponseCart,
  readCartAnswer,
  type VoucherNotes,
} from "~/model/cart/ResponseCart";
import type { ECMProduct } from "~/model/product/ECMProduct";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { onLeave } from "~/platform/app";
import { type LocalCart, localCart } from "~/repository/cart/localCart";
import { BackEndCarts } from "./BackEndCarts";
import { CartRequests } from "./CartRequests";
import { eitherOf, isSameCart, type KnownCart, withChangesOf, withChangesSince } from "./cartChanges";
import { withoutOffers, withoutOrdered } from "./cartLines";
import { Corrections, type LastSeenCart, withoutMissedVouchers } from "./correctCart";
import { type LeftCart, OwedChanges } from "./OwedChanges";
import { lookCorrected } from "./saveCorrected";
import { sortLines } from "./sortLines";
import { missingVouchers, tellMissing, tellUnsaved } from "./tellUnsaved";

/** Milliseconds after which a member may have changed the cart on another phone. */
const REST = 60_000;
/** So often in a row the back end must refuse to show a cart before it is given up. */
const MOST_REFUSALS = 3;

/** What the back end says of an empty cart. */
const EMPTY = readCartAnswer(new JsonReader({}));
const NOTHING: Cart = { lines: [], vouchers: [] };
const NO_LINES = sortLines([], []);

/**
 * The cart of the current store, as it agrees with the back end. Three copies of it exist: the shopper's, the phone's
 * and the back end's. Only the shopper's is ever changed: at once, and kept on the phone with it. The whole of it then
 * goes out, one request at a time, changes that come together as one. The answer takes the place of what was sent, a
 * refusal takes back just what that request had changed, and what the shopper has changed meanwhile is laid over both
 * and goes out next.
 *
 * What goes out replaces the back end's cart. So that is looked at first wherever it may hold what the phone doesn't
 * know: after a start, a sign-in, a change of store, and an answer that got lost, and also when the member may have
 * used another phone meanwhile.
 *
 * Whose each cart is, here and in the files beside this one:
 * - `cart`: the shopper's, as it is on the screen; where a function takes anybody's, just that.
 * - `wanted`: the shopper's when a request began. What differs from it was changed meanwhile.
 * - `sent`: what goes out for the wanted one, without what the back end is known to refuse.
 * - `seen`: the back end's, as it has just told it; `lastSeen`, as it told it before.
 * - `known`: the back end's, as far as the phone can tell. Until a request is answered, it may be either of two.
 * - `kept`: what the shopper goes back to where a change can't be saved, mostly the last one that the back end took.
 * - `copy`: the phone's, which the next start begins with.
 */
export abstract class SharedCart {
  cartProducts: ECMProduct[] = [];
  vouchers: VoucherLoyalty[] = NOTHING.vouchers;
  /** The lines of the last answer, and what of them can't be ordered. */
  protected sorted = NO_LINES;
  /** The cart as the back end last had it. */
  cartResponse: CartAnswer = EMPTY;
  /** What the last voucher that was refused has to do with the lines, until the shopper chooses again. */
  voucherNotes?: VoucherNotes;
  /** How the last view of the back end's cart went. */
  viewStatus?: "loading" | "error" | "complete";
  /** Whether nothing that the shopper has changed is still on its way. */
  isSettled = true;
  private known: KnownCart = NOTHING;
  /** When all of it was seen. Nothing where it may have changed since. */
  private seenAt?: number;
  /** How often the back end has refused to show its cart since it last did. */
  private refusedLooks = 0;
  private readonly owed = new OwedChanges();
  private kept = NOTHING;
  /** Counts the carts of this run. An answer about the one before says nothing of this one. */
  private cartNumber = 0;
  private readonly loaded = this.loadShoppingList();
  private requests = new CartRequests(this.loaded, () => this.save());

  constructor() {
    makeObservable<this, "sorted" | "accept" | "show" | "change" | "goOnWith">(this, {
      cartProducts: observableRef,
      vouchers: observableRef,
      sorted: observableRef,
      cartResponse: observableRef,
      voucherNotes: observableRef,
      viewStatus: observable,
      isSettled: observable,
      accept: action,
      show: action,
      change: action,
      goOnWith: action,
    });
    untilRunEnds(
      onLeave(() => this.isSettled || this.saveTemporaryCart()),
      whenBack(() => this.viewCartOnlineBaseStore()),
      () => {
        this.requests.end();
        this.cartNumber += 1;
      },
    );
  }

  /** What the shop's rules make of the cart when an answer has taken the place of another. */
  protected abstract follow(answer: CartAnswer, before: CartAnswer, shown: ECMProduct[]): void;

  /** Has the changes saved a moment after the last of them. */
  saveSoon(): Promise<ResponseCart> {
    return this.requests.saveSoon();
  }

  /** Has the changes saved now. */
  saveTemporaryCart(): Promise<ResponseCart> {
    return this.requests.saveNow();
  }

  /** Shows the back end's cart, and has that get what the shopper has changed. False when it can't be had. */
  async viewCartOnlineBaseStore(): Promise<boolean> {
    await this.loaded;
    runInAction(() => (this.viewStatus = "loading"));
    this.seenAt = 0;
    await this.saveTemporaryCart();
    return this.viewStatus !== "error";
  }

  /** Hands the lines that were chosen before the sign-in over to the member's cart at the back end. */
  async syncLocalProductsWhenLogin({ skipReload }: { skipReload: boolean }): Promise<void> {
    await this.loaded;
    if (this.cartProducts.length > 0) await this.saveTemporaryCart();
    if (!skipReload) await this.viewCartOnlineBaseStore();
  }

  /** The member's cart gets what the guest has chosen. Which offers a member may have only that cart can tell. */
  handOver(): void {
    const cart = { ...NOTHING, lines: withoutOffers(this.cartProducts) };
    this.goOnWith({ cart, kept: cart, known: eitherOf(NOTHING, cart) });
  }

  /** Resolves when the back end knows all that the shopper has changed, and nothing is asked for any more. */
  async settled(): Promise<void> {
    if (!this.isSettled) await this.saveTemporaryCart();
    await this.requests.done;
  }

  /** Takes out what was ordered, perhaps in a store that was left since. What the shopper has put in since stays. */
  onCheckOut(ordered: ECMProduct[] = this.cartProducts, storeId = GlobalConfig.storeId): void {
    read(BackEndCarts).takeOut(ordered, storeId);
    if (storeId === GlobalConfig.storeId) {
      const withoutIt = <T extends KnownCart>(cart: T) => {
        return { ...cart, lines: withoutOrdered(cart.lines, ordered), vouchers: [] };
      };
      const { cart, known, kept } = this;
      this.goOnWith({ cart: withoutIt(cart), known: withoutIt(known), kept: withoutIt(kept) });
    } else this.seenAt = 0;
    void this.saveTemporaryCart();
  }

  private async save(): Promise<ResponseCart> {
    const [cartNumber, wanted] = [this.cartNumber, this.cart];
    if (this.seenAt === undefined || Date.now() - this.seenAt > REST) {
      const answer = await this.look();
      if (cartNumber !== this.cartNumber) return answer;
      // A cart that can't be seen at all is replaced unseen, or the shopper never had another one.
      if (!("data" in answer) && this.refusedLooks < MOST_REFUSALS) {
        if (!this.isSettled) await tellUnsaved(answer);
        return this.takeBack(wanted, answer);
      }
    }
    if (this.isInStep) {
      this.kept = this.cart;
      this.show(this.kept);
      return { data: this.cartResponse };
    }
    const wantedNow = this.cart;
    const sent = withoutMissedVouchers(wantedNow, this.kept);
    if (sent !== wantedNow) void events.cartRefused.announce({ message: "vc_cart_not_valid" });
    return this.send(sent, wantedNow, new Corrections(this.kept));
  }

  /** Sends a cart. What is wrong with it and can be mended is told and mended, and the rest sent again. */
  private async send(sent: Cart, wanted: Cart, corrections: Corrections): Promise<ResponseCart> {
    const { cartNumber, known } = this;
    // Until the answer is there the back end has either of the two, and for good where none comes.
    this.known = eitherOf(known, sent);
    this.seenAt = undefined;
    const answer = await read(BackEndCarts).save(sent, { pwpLevelId: activeLevel(this.cartResponse)?.id });
    if (cartNumber !== this.cartNumber) return answer;
    if ("data" in answer) {
      const missing = missingVouchers(sent, answer.data);
      tellMissing(missing);
      const corrected = corrections.correctVouchers(sent, missing);
      if (corrected) return this.send(corrected, wanted, corrections);
      this.accept(answer.data, wanted, wanted);
      return answer;
    }
    const refusal = "refusal" in answer ? answer.refusal : undefined;
    if (refusal) {
      this.known = known;
      this.seenAt = 0;
      if (refusal.wrongVouchers.length > 0) runInAction(() => (this.voucherNotes = refusal.voucherNotes));
    }
    await tellUnsaved(answer);
    if (cartNumber !== this.cartNumber) return answer;
    const corrected = refusal && corrections.correct(sent, refusal);
    const isThere = corrected && this.isKnown(corrected);
    if (isThere) this.kept = corrected;
    if (!corrected || isThere) return this.takeBack(wanted, answer);
    const second = await this.send(corrected, wanted, corrections);
    return refusal.limits.length > 0 ? answer : second;
  }

  /** Looks at the back end's cart. */
  private async look(): Promise<ResponseCart> {
    const { cartNumber } = this;
    const answer = await lookCorrected(() => this.lastSeen);
    if (cartNumber !== this.cartNumber) return answer;
    this.refusedLooks = "refusal" in answer ? this.refusedLooks + 1 : 0;
    if ("data" in answer) {
      this.accept(answer.data, this.known, this.kept);
      await this.owed.make();
    } else runInAction(() => (this.viewStatus = "error"));
    return answer;
  }

  /**
   * What the phone knows of the back end's cart. What only the phone has says nothing of that. One that still has what
   * was ordered is known, also where nothing else is in it.
   */
  private get lastSeen(): LastSeenCart {
    const isSeen = this.known.lines.length > 0 || this.isUnsettled;
    return isSeen ? this.kept : { vouchers: this.kept.vouchers };
  }

  /** Whether the back end's cart still has something that was ordered. */
  private get isUnsettled(): boolean {
    return read(BackEndCarts).unsettled.includes(GlobalConfig.storeId);
  }

  /** Whether the back end has the very cart that the shopper sees. */
  private get isInStep(): boolean {
    return this.seenAt !== undefined && this.isKnown(this.cart);
  }

  /** Whether that is the back end's cart, as far as it is known. */
  private isKnown(cart: Cart): boolean {
    return isSameCart(cart, this.known) && !this.isUnsettled;
  }

  private get cart(): Cart {
    return { lines: this.cartProducts, vouchers: this.vouchers };
  }

  /** Takes the back end's cart for the one that the phone knew, and shows it with what has been changed since. */
  private accept(answer: CartAnswer, before: KnownCart, kept: Cart): void {
    const { cartResponse: answerBefore, cartProducts } = this;
    this.sorted = sortLines(answer.listProduct, [...cartProducts, ...this.sorted.removed]);
    this.cartResponse = answer;
    const seen = { lines: this.sorted.lines, vouchers: answer.vouchers };
    this.known = seen;
    this.kept = withChangesSince(seen, before, kept);
    this.seenAt = Date.now();
    this.viewStatus = "complete";
    this.show(withChangesSince(seen, before, this.cart));
    this.follow(answer, answerBefore, cartProducts);
  }

  /** Takes back what a request was to change. */
  private takeBack(wanted: Cart, answer: ResponseCart): ResponseCart {
    this.show(withChangesOf(this.kept, wanted, this.cart));
    return answer;
  }

  /** Each store has its own. What the one before hasn't been told yet it still gets. */
  private changeStore(before: number): void {
    const { known, kept, cart } = this;
    if (!isSameCart(cart, known)) this.owed.add(before, { known, kept, cart });
    this.requests.callOff();
    this.goOnWith(this.owed.take(GlobalConfig.storeId));
    void this.viewCartOnlineBaseStore();
  }

  protected change(change: Partial<Cart>): void {
    this.show({ ...this.cart, ...change }, false);
  }

  /** Goes on with another cart. What is on its way was about the one before. */
  private goOnWith({ cart, known, kept }: LeftCart = { cart: NOTHING, known: NOTHING, kept: NOTHING }): void {
    this.cartNumber += 1;
    this.cartResponse = EMPTY;
    this.sorted = NO_LINES;
    this.voucherNotes = undefined;
    this.viewStatus = undefined;
    this.known = known;
    this.kept = kept;
    this.seenAt = undefined;
    this.refusedLooks = 0;
    this.show(cart);
  }

  private show(cart: Cart, isSettled = isSameCart(cart, this.kept)): void {
    this.cartProducts = cart.lines;
    this.vouchers = cart.vouchers;
    // Who takes back what hasn't gone out yet has changed nothing.
    this.isSettled = isSettled || this.isInStep;
    localCart.save(cart.lines, this.isInStep);
  }

  private showCopy({ lines, isSettled }: LocalCart): void {
    this.cartResponse = { ...EMPTY, listProduct: lines };
    this.kept = { ...NOTHING, lines };
    this.known = isSettled ? this.kept : eitherOf(NOTHING, this.kept);
    this.show(withChangesOf(this.kept, NOTHING, this.cart));
  }

  /** Shows the phone's copy, once the start-up has chosen the store that it may belong to. */
  private async loadShoppingList(): Promise<void> {
    await inThisRun(when(() => GlobalConfig.storeId !== -1));
    const copy = await localCart.load();
    if (copy) runInAction(() => this.showCopy(copy));
    untilRunEnds(
      reaction(
        () => GlobalConfig.storeId,
        (_, before) => this.changeStore(before),
      ),
      // The names of the products come in the app's language.
      events.languageChanged.listen(() => this.viewCartOnlineBaseStore()),
      reaction(currentMember, (member, before) => {
        this.owed.forget();
        if (before !== undefined) {
          // The next one waits for nothing that this one has asked for.
          this.requests.end();
          this.requests = new CartRequests(Promise.resolve(), () => this.save());
          this.goOnWith();
        }
        if (member !== undefined) this.handOver();
        else this.seenAt = 0;
      }),
    );
  }
}
