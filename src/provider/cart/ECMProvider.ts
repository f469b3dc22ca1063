import {
  action,
  computed,
  makeObservable,
  observable,
  observableRef,
  reaction,
  runInAction,
  when,
} from "mobx";
import { lost } from "~/core/Answer";
import { currentMember } from "~/core/currentMember";
import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { text } from "~/locale/AppTranslations";
import type { PWPItem } from "~/model/cart/PWPItem";
import {
  type Cart,
  type CartAnswer,
  type ResponseCart,
  readCartAnswer,
  type VoucherNotes,
} from "~/model/cart/ResponseCart";
import { type ECMProduct, ProductType } from "~/model/product/ECMProduct";
import { isAdultsOnly, lineTotal } from "~/model/product/productFacts";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { onLeave, onResume } from "~/platform/app";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { type LocalCart, localCart } from "~/repository/cart/localCart";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import {
  changesBetween,
  eitherOf,
  haveSameVouchers,
  isSameCart,
  type KnownCart,
  withChangesOf,
} from "./cartChanges";
import { findLine, withCount, withOffersOf, withoutOffers, withoutOrdered } from "./cartLines";
import { changeOtherCart } from "./changeOtherCart";
import { Corrections, correctSeenCart, withoutMissedVouchers } from "./correctCart";
import { forgetOrder } from "./forgetOrder";
import { saveCorrected } from "./saveCorrected";
import { showBuyLimitDialog } from "./showBuyLimitDialog";
import { withGift } from "./withGift";

const MOST_LINES = 100;
/** Milliseconds after which a member may have changed the cart on another phone. */
const REST = 60_000;
/** Milliseconds after the last of several taps. */
const PAUSE = 1000;

/** So often in a row the back end must refuse to show a cart before it is given up. */
const MOST_REFUSALS = 3;

/** What the back end says of an empty cart. */
const EMPTY = readCartAnswer(new JsonReader({}));
const NOTHING: Cart = { lines: [], vouchers: [] };

/**
 * The cart of the current store. Three copies of it exist: the shopper's, the phone's and the back end's. Only the
 * shopper's is ever changed: at once, and kept on the phone with it. The whole of it then goes out, one request at a
 * time, changes that come together as one. The answer takes the place of what was sent, a refusal takes back just what
 * that request had changed, and what the shopper has changed meanwhile is laid over both and goes out next.
 *
 * What goes out replaces the back end's cart. So that is looked at first wherever it may hold what the phone doesn't
 * know: after a start, a sign-in, a change of store, and an answer that got lost, and also when the member may have
 * used another phone meanwhile.
 */
export class ECMProvider {
  cartProducts: ECMProduct[] = [];
  vouchers: VoucherLoyalty[] = NOTHING.vouchers;
  /** What the store has run out of, and what it doesn't sell now, as the last answer had it. */
  outOfStockProducts: ECMProduct[] = [];
  disabledProducts: ECMProduct[] = [];
  /** What was in the cart and isn't in the store's range any more. The answer only names it. */
  removedProducts: ECMProduct[] = [];
  /** The cart as the back end last had it. */
  cartResponse: CartAnswer = EMPTY;
  /** What the last voucher that was refused has to do with the lines, until the shopper chooses again. */
  voucherNotes?: VoucherNotes;
  /** How the last view of the back end's cart went. */
  viewStatus?: "loading" | "error" | "complete";
  /** Whether nothing that the shopper has changed is still on its way. */
  isSettled = true;
  /** The back end's cart, as far as the phone has seen it. */
  private known: KnownCart = NOTHING;
  /** Whether it must still be so, and all of it has been seen. */
  private isSure = false;
  /** When it was seen last. */
  private seenAt = 0;
  /** How often the back end has refused to show its cart since it last did. */
  private refusedLooks = 0;
  /** Takes out of the back end's cart what was ordered, as long as it may still hold that. */
  private forgetOrdered?: () => Promise<boolean>;
  /** What the shopper goes back to where a change can't be saved. */
  private kept = NOTHING;
  /** Counts the carts of this run. An answer about the one before says nothing of this one. */
  private cartNumber = 0;
  private readonly loaded = this.loadShoppingList();
  private lastRequest: Promise<unknown> = this.loaded;
  private nextSave?: Promise<ResponseCart>;
  /** Those who wait for a save that hasn't begun. */
  private readonly waiting: ((answer: Promise<ResponseCart>) => void)[] = [];
  private timer?: ReturnType<typeof setTimeout>;
  /** The products, by barcode, of which the shopper knows that a price holds for a few only. */
  private warned = new Set<string>();

  constructor() {
    makeObservable<this, "accept" | "show" | "change" | "clear" | "handOver">(this, {
      cartProducts: observableRef,
      vouchers: observableRef,
      outOfStockProducts: observableRef,
      disabledProducts: observableRef,
      removedProducts: observableRef,
      cartResponse: observableRef,
      voucherNotes: observableRef,
      viewStatus: observable,
      isSettled: observable,
      activePwpLevel: computed,
      dropVoucherNotes: action,
      accept: action,
      show: action,
      change: action,
      clear: action,
      handOver: action,
    });
    onLeave(() => this.isSettled || this.saveTemporaryCart());
    onResume(() => this.viewCartOnlineBaseStore());
  }

  /**
   * Sets how many of a product are in the cart; a new one stands at a place, or last. Gives the key of why not, which
   * the shopper has been told.
   */
  addNewProduct(product: ECMProduct, quantity: number, place?: number): "e_add_error_max_count" | undefined {
    // What is put back stands in no other line's stead.
    const line = place === undefined ? findLine(this.cartProducts, product) : undefined;
    if (!line && quantity > 0 && this.cartProducts.length >= MOST_LINES) {
      AppSnackBar.showFlushbar(text("e_add_error_max_count"));
      return "e_add_error_max_count";
    }
    this.change({ lines: withCount(this.cartProducts, line ?? asSold(product), quantity, place) });
    return undefined;
  }

  /** Chooses how many of a gift come with a line. Says why not, where it can't be. */
  changeGiftQuantity(line: ECMProduct, giftId: number, quantity: number): void {
    const inCart = findLine(this.cartProducts, line);
    const gift = inCart?.gift && withGift(inCart.gift, giftId, quantity);
    if (!gift || typeof gift === "string") {
      AppSnackBar.showFlushbar(text(gift ?? "warning_add_gift"));
      return;
    }
    this.change({ lines: this.cartProducts.map(other => (other === inCart ? { ...other, gift } : other)) });
    void this.saveSoon();
  }

  /** Puts these vouchers in the place of those that the cart has. */
  chooseVouchers(vouchers: VoucherLoyalty[]): Promise<ResponseCart> {
    this.dropVoucherNotes();
    this.change({ vouchers });
    return this.saveTemporaryCart();
  }

  /** For who goes on without the voucher that was refused. */
  dropVoucherNotes(): void {
    this.voucherNotes = undefined;
  }

  /** Has the changes saved a moment after the last of them. */
  saveSoon(): Promise<ResponseCart> {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.saveTemporaryCart(), PAUSE);
    return new Promise(resolve => this.waiting.push(resolve));
  }

  /** Has the changes saved now. */
  saveTemporaryCart(): Promise<ResponseCart> {
    clearTimeout(this.timer);
    this.nextSave ??= this.inTurn(() => {
      this.nextSave = undefined;
      return this.save();
    });
    for (const resolve of this.waiting.splice(0)) resolve(this.nextSave);
    return this.nextSave;
  }

  /** Shows the back end's cart, and has that get what the shopper has changed. False when it can't be had. */
  async viewCartOnlineBaseStore(): Promise<boolean> {
    await this.loaded;
    runInAction(() => (this.viewStatus = "loading"));
    this.seenAt = 0;
    const isSeen = "data" in (await this.inTurn(() => this.look()));
    if (isSeen && !this.isInStep) await this.saveTemporaryCart();
    return isSeen;
  }

  /** Hands the lines that were chosen before the sign-in over to the member's cart at the back end. */
  async syncLocalProductsWhenLogin({ skipReload }: { skipReload: boolean }): Promise<void> {
    await this.loaded;
    if (this.cartProducts.length > 0) await this.saveTemporaryCart();
    if (!skipReload) await this.viewCartOnlineBaseStore();
  }

  /** How many of a product are in the cart. */
  availableInShoppingList(product: ECMProduct): number {
    return findLine(this.cartProducts, product)?.count ?? 0;
  }

  /** False when the cart already has all that the back end gave, which was less than had been asked for. */
  isMoreGranted(product: ECMProduct): boolean {
    const granted = findLine(this.cartResponse.listProduct, product);
    if (granted?.skipStock !== 0 || granted.count >= granted.countOld) return true;
    return this.availableInShoppingList(product) < granted.count;
  }

  /** Whether the store has run out of a product. The shopper is told. */
  checkOutOfStock(product: ECMProduct): boolean {
    const isOut = this.outOfStockProducts.some(({ id }) => id === product.id);
    if (isOut) AppSnackBar.showFlushbar(text("e_product_out_of_stock_no_store"));
    return isOut;
  }

  /** How many things are in it. */
  getCartItems(): number {
    return this.cartProducts.reduce((sum, { count }) => sum + count, 0);
  }

  get hasBeerWine(): boolean {
    return this.cartProducts.some(isAdultsOnly);
  }

  /** What the products cost with their gifts, in dong. */
  get productsTotal(): number {
    return this.cartProducts.reduce((sum, line) => sum + lineTotal(line), 0);
  }

  /** The same without what the vouchers take off. */
  getTotalPrice(): number {
    return Math.max(0, this.productsTotal - this.cartResponse.voucherDiscountTotal);
  }

  /** The level that holds of the offers for who buys enough else. */
  get activePwpLevel(): PWPItem | undefined {
    return this.cartResponse.pwpItems.find(({ isActive }) => isActive);
  }

  /** Resolves when the back end knows all that the shopper has changed, and nothing is asked for any more. */
  async settled(): Promise<void> {
    if (!this.isSettled) await this.saveTemporaryCart();
    await this.lastRequest;
  }

  /** Takes out what was ordered. What the shopper has put in since stays. */
  onCheckOut(ordered: ECMProduct[] = this.cartProducts): void {
    const lines = withoutOrdered(this.cartProducts, ordered);
    if (lines.length > 0) {
      this.change({ lines, vouchers: [] });
      void this.saveTemporaryCart();
      return;
    }
    this.clear();
    this.forgetOrdered = forgetOrder(GlobalConfig.storeId, ordered);
    void this.inTurn(() => this.forget());
  }

  /** The back end's cart isn't looked at before that. Whether it is done. */
  private async forget(): Promise<boolean> {
    const { forgetOrdered } = this;
    if (forgetOrdered && !(await forgetOrdered())) return false;
    if (this.forgetOrdered === forgetOrdered) this.forgetOrdered = undefined;
    return true;
  }

  private async save(): Promise<ResponseCart> {
    const [cartNumber, wanted] = [this.cartNumber, this.cart];
    if (!this.isSure || Date.now() - this.seenAt > REST) {
      const seen = await this.look();
      if (cartNumber !== this.cartNumber) return seen;
      // A cart that can't be seen at all is replaced unseen, or the shopper never had another one.
      if (!("data" in seen) && this.refusedLooks < MOST_REFUSALS) {
        if (!this.isSettled) await tell(seen);
        return this.takeBack(wanted, seen);
      }
    }
    if (this.isInStep) {
      this.show(this.cart);
      return { data: this.cartResponse };
    }
    const sent = this.cart;
    const valid = withoutMissedVouchers(sent, this.kept);
    if (valid !== sent) {
      const isNew = !haveSameVouchers(sent, this.kept);
      const message = isNew ? "unexpected_error_pmh_total_price" : "vc_cart_not_valid";
      void events.cartRefused.announce({ message });
    }
    return this.send(valid, sent, new Corrections(this.kept));
  }

  /** Sends a cart. What is wrong with it and can be mended is told and mended, and the rest sent again. */
  private async send(cart: Cart, wanted: Cart, corrections: Corrections): Promise<ResponseCart> {
    const { cartNumber, known } = this;
    // Until the answer is there the back end has either of the two, and for good where none comes.
    this.known = eitherOf(known, cart);
    this.isSure = false;
    const answer = await ECMRepository.saveTempCartOnline(cart, { pwpLevelId: this.activePwpLevel?.id });
    if (cartNumber !== this.cartNumber) return answer;
    if ("data" in answer) {
      const missing = missingVouchers(cart, answer.data);
      tellMissing(missing);
      const corrected = corrections.correctVouchers(cart, missing);
      if (corrected) return this.send(corrected, wanted, corrections);
      this.accept(answer.data, wanted, wanted);
      return answer;
    }
    const refusal = "refusal" in answer ? answer.refusal : undefined;
    if (refusal) {
      this.known = known;
      this.isSure = true;
      if (refusal.wrongVouchers.length > 0) runInAction(() => (this.voucherNotes = refusal.voucherNotes));
    }
    await tell(answer);
    if (cartNumber !== this.cartNumber) return answer;
    const corrected = refusal && corrections.correct(cart, refusal);
    if (!corrected || isSameCart(corrected, this.known)) return this.takeBack(wanted, answer);
    const second = await this.send(corrected, wanted, corrections);
    return refusal.limits.length > 0 ? answer : second;
  }

  /** Looks at the back end's cart. */
  private async look(): Promise<ResponseCart> {
    const { cartNumber } = this;
    const answer = await this.loadCart();
    if (cartNumber !== this.cartNumber) return answer;
    this.refusedLooks = "refusal" in answer ? this.refusedLooks + 1 : 0;
    runInAction(() => {
      this.viewStatus = "data" in answer ? "complete" : "error";
      if ("data" in answer) this.accept(answer.data, this.known, this.kept);
    });
    return answer;
  }

  /** A cart that the back end no longer wants as it is can only be seen once it is mended. */
  private async loadCart(): Promise<ResponseCart> {
    if (!(await this.forget())) return lost();
    const answer = await ECMRepository.loadCartOnlineBaseStore();
    const refusal = "refusal" in answer ? answer.refusal : undefined;
    const corrected = refusal && correctSeenCart(refusal, this.kept);
    if (!corrected) return answer;
    if (refusal.wrongVouchers.length > 0) void tell(answer);
    return saveCorrected(corrected, corrected);
  }

  /** Whether the back end has the very cart that the shopper sees. */
  private get isInStep(): boolean {
    return this.isSure && isSameCart(this.cart, this.known);
  }

  private get cart(): Cart {
    return { lines: this.cartProducts, vouchers: this.vouchers };
  }

  /** Takes the back end's cart for the one that the phone knew, and shows it with what has been changed since. */
  private accept(answer: CartAnswer, before: KnownCart, kept: Cart): void {
    const levelBefore = this.activePwpLevel;
    const offered = answer.listProduct.filter(({ price, disable }) => price > 0 && disable !== 2);
    const isThere = ({ stock, skipStock }: ECMProduct) => stock >= 1 || skipStock === 1;
    const sold = offered.filter(({ disable }) => disable !== 0);
    this.cartResponse = answer;
    this.disabledProducts = offered.filter(({ disable }) => disable === 0);
    this.outOfStockProducts = sold.filter(line => !isThere(line));
    const shown = [...this.cartProducts, ...this.removedProducts];
    this.removedProducts = answer.listProduct
      .filter(({ disable }) => disable === 2)
      .flatMap(({ id }) => shown.find(line => line.id === id) ?? []);
    const seen = { lines: sold.filter(isThere), vouchers: answer.vouchers };
    this.known = seen;
    this.kept = withChangesOf(seen, before, kept);
    this.isSure = true;
    this.seenAt = Date.now();
    if (this.viewStatus === "error") this.viewStatus = "complete";
    this.show(withChangesOf(seen, before, this.cart));
    this.followLevel(answer, levelBefore);
    this.warnOfLimits();
  }

  /** Takes back what a request was to change. */
  private takeBack(wanted: Cart, answer: ResponseCart): ResponseCart {
    this.show(withChangesOf(this.kept, wanted, this.cart));
    return answer;
  }

  /** A member price may hold for a limited number only. The shopper is told once for each product. */
  private warnOfLimits(): void {
    const limited = this.cartProducts
      .filter(({ maxCalcNum }) => maxCalcNum === 1)
      .map(({ barcode }) => barcode);
    const isNew = limited.some(barcode => !this.warned.has(barcode));
    this.warned = new Set(limited);
    if (isNew) AppSnackBar.showFlushbar(text("member_price_quantity_price"));
  }

  /** Who has fallen below a level can't keep what was bought at its prices. Another one may have its own for the same. */
  private followLevel(answer: CartAnswer, before?: PWPItem): void {
    const { activePwpLevel: now, cartProducts } = this;
    const isLost = answer.clearPwp && !(now && now.priceCart >= (before?.priceCart ?? 0));
    const lines = isLost ? withoutOffers(cartProducts) : withOffersOf(cartProducts, now);
    if (changesBetween({ lines: cartProducts }, { lines }).length === 0) return;
    if (isLost) void events.cartRefused.announce({ message: "warning_pwp_level" });
    this.change({ lines });
    void this.saveSoon();
  }

  /** Each store has its own. What the one before hasn't been told yet it still gets. */
  private changeStore(before: number): void {
    const { known, cart } = this;
    if (!isSameCart(cart, known)) void this.inTurn(changeOtherCart(before, known, cart));
    this.clear();
    void this.viewCartOnlineBaseStore();
  }

  /** The member's cart gets what the guest has chosen. Which offers a member may have only that cart can tell. */
  private handOver(): void {
    this.cartNumber += 1;
    this.isSure = false;
    this.kept = { ...NOTHING, lines: withoutOffers(this.cartProducts) };
    this.known = eitherOf(NOTHING, this.kept);
    this.show(this.kept);
  }

  /** One request after the other. */
  private inTurn<T>(request: () => Promise<T>): Promise<T> {
    const done = this.lastRequest.then(request);
    this.lastRequest = done.catch(() => {});
    return done;
  }

  private change(change: Partial<Cart>): void {
    this.show({ ...this.cart, ...change }, false);
  }

  private clear(): void {
    clearTimeout(this.timer);
    for (const resolve of this.waiting.splice(0)) resolve(Promise.resolve(lost()));
    this.cartNumber += 1;
    this.forgetOrdered = undefined;
    this.cartResponse = EMPTY;
    this.outOfStockProducts = [];
    this.disabledProducts = [];
    this.removedProducts = [];
    this.voucherNotes = undefined;
    this.warned.clear();
    this.viewStatus = undefined;
    this.known = NOTHING;
    this.kept = NOTHING;
    this.isSure = false;
    this.refusedLooks = 0;
    this.show(NOTHING);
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
    await when(() => GlobalConfig.storeId !== -1);
    const copy = await localCart.load();
    if (copy) runInAction(() => this.showCopy(copy));
    reaction(
      () => GlobalConfig.storeId,
      (_, before) => this.changeStore(before),
    );
    // The names of the products come in the app's language.
    events.languageChanged.listen(() => this.viewCartOnlineBaseStore());
    reaction(currentMember, (member, before) => {
      if (before !== undefined) this.clear();
      if (member !== undefined) this.handOver();
      else this.isSure = true;
    });
  }
}

/** The back end may take a cart, but not its vouchers, and say nothing of that. */
const missingVouchers = ({ vouchers }: Cart, answer: CartAnswer) =>
  vouchers.filter(({ vouchersType }) => !answer.vouchers.some(other => other.vouchersType === vouchersType));

function tellMissing([first]: VoucherLoyalty[]): void {
  if (!first) return;
  const message = first.vouchersType === "PMH" ? "unexpected_error_pmh_total_price" : "vc_cart_not_valid";
  void events.cartRefused.announce({ message });
}

/** Where members have a price of their own, a flash sale has no other. */
function asSold(product: ECMProduct): ECMProduct {
  const isAtMemberPrice = product.type === ProductType.flashSale && product.activeMemberPrice === 1;
  return isAtMemberPrice ? { ...product, type: ProductType.normal } : product;
}

/** Tells why a cart couldn't be saved. Resolves when the shopper has read what needs an answer. */
async function tell(answer: ResponseCart): Promise<void> {
  if ("failure" in answer && answer.failure) void events.cartRefused.announce({ message: answer.failure });
  if (!("refusal" in answer)) return;
  const { message, limits, reasons, voucherNotes } = answer.refusal;
  if (limits.length > 0) await showBuyLimitDialog(limits);
  else void events.cartRefused.announce({ message: reasons.join("\n") || message, voucherNotes });
}
