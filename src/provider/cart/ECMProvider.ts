import { makeAutoObservable, observableRef, reaction, runInAction, when } from "mobx";
import { currentMember, onSignOut } from "~/core/currentMember";
import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { StorageManager } from "~/core/storage/StorageManager";
import { text } from "~/locale/AppTranslations";
import type { PWPItem } from "~/model/cart/PWPItem";
import {
  type Cart,
  type CartAnswer,
  type CartRefusal,
  type ResponseCart,
  readCartAnswer,
  type VoucherNotes,
} from "~/model/cart/ResponseCart";
import { type ECMProduct, ProductType, readECMProduct, writeECMProduct } from "~/model/product/ECMProduct";
import { giftTotal, isCardMember } from "~/model/product/productFacts";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { onLeave } from "~/platform/app";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { findLine, withChanges, withCount } from "./cartLines";
import { correctCart, withoutMissedVouchers } from "./correctCart";
import { showBuyLimitDialog } from "./showBuyLimitDialog";
import { withGift } from "./withGift";

/** The copy on the phone, which the next start shows. */
const LOCAL_CART = "_keyLocaleEcommerce";
/** The store whose cart that is, and whether the back end knows all of it. */
const STATE_OF_CART = "_keyLocaleEcommerceState";

const MOST_LINES = 100;
/** Milliseconds after the last of several taps. */
const PAUSE = 1000;

/** What the back end says of an empty cart. */
const EMPTY = readCartAnswer(new JsonReader({}));

/**
 * The cart of the current store. Three copies of it exist: the shopper's, the phone's and the back end's. Only the
 * shopper's is ever changed: at once, and kept on the phone with it. The whole of it then goes out, one request at a
 * time, changes that come together as one. The answer takes the place of what was sent, a refusal takes back just what
 * that request had changed, and what the shopper has changed meanwhile is laid over both and goes out next.
 */
export class ECMProvider {
  cartProducts: ECMProduct[] = [];
  vouchers: VoucherLoyalty[] = [];
  /** What the store has run out of, and what it doesn't sell now, as the last answer had it. */
  outOfStockProducts: ECMProduct[] = [];
  disabledProducts: ECMProduct[] = [];
  /** The cart as the back end last had it. */
  cartResponse: CartAnswer = EMPTY;
  /** What the last voucher that was refused has to do with the lines, until another one is taken. */
  voucherNotes?: VoucherNotes;
  /** How the last view of the back end's cart went. */
  viewStatus?: "loading" | "error" | "complete";
  /** Whether the back end has taken all that the shopper has changed. */
  isSettled = true;
  private readonly loaded = this.loadShoppingList();
  private lastRequest: Promise<unknown> = this.loaded;
  private nextSave?: Promise<ResponseCart>;
  /** Those who wait for a save that hasn't begun. */
  private readonly waiting: ((answer: Promise<ResponseCart>) => void)[] = [];
  private timer?: ReturnType<typeof setTimeout>;
  /** The products, by barcode, of which the shopper knows that a price holds for a few only. */
  private warned = new Set<string>();

  constructor() {
    makeAutoObservable<this, "loaded" | "lastRequest" | "nextSave" | "waiting" | "timer" | "warned">(this, {
      cartProducts: observableRef,
      vouchers: observableRef,
      outOfStockProducts: observableRef,
      disabledProducts: observableRef,
      cartResponse: observableRef,
      voucherNotes: observableRef,
      loaded: false,
      lastRequest: false,
      nextSave: false,
      waiting: false,
      timer: false,
      warned: false,
    });
    onSignOut(() => this.clear());
    onLeave(() => this.isSettled || this.saveTemporaryCart());
    reaction(
      () => GlobalConfig.storeId,
      (_, before) => void this.changeStore(before),
    );
  }

  /**
   * Sets how many of a product are in the cart; a new one stands at a place, or last. Gives the key of why not, which
   * the shopper has been told.
   */
  addNewProduct(product: ECMProduct, quantity: number, place?: number): "e_add_error_max_count" | undefined {
    const line = findLine(this.cartProducts, product);
    if (!line && quantity > 0 && this.cartProducts.length >= MOST_LINES) {
      AppSnackBar.showFlushbar(text("e_add_error_max_count"));
      return "e_add_error_max_count";
    }
    this.change({ lines: withCount(this.cartProducts, line ?? product, quantity, place) });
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
    this.change({ vouchers });
    return this.saveTemporaryCart();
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

  /** Shows the back end's cart, once that knows all that the shopper has changed. */
  async viewCartOnlineBaseStore(): Promise<void> {
    await this.loaded;
    runInAction(() => (this.viewStatus = "loading"));
    if (!this.isSettled) await this.saveTemporaryCart();
    await this.inTurn(async () => {
      const [place, before] = [placeOfCart(), this.cart];
      const answer = await ECMRepository.loadCartOnlineBaseStore();
      if (place !== placeOfCart()) return;
      runInAction(() => {
        this.viewStatus = answer.status === "success" ? "complete" : "error";
        if (answer.status === "success") this.take(answer, before);
      });
    });
  }

  /** Hands the lines that were chosen before the sign-in over to the member's cart at the back end. */
  async syncLocalProductsWhenLogin({ skipReload }: { skipReload: boolean }): Promise<void> {
    await this.inTurn(async () => {
      // Which of these offers a member may have is only known with the member's own cart.
      this.change({ lines: this.cartProducts.filter(({ type }) => type !== ProductType.pwp) });
    });
    if (this.cartProducts.length > 0) await this.saveTemporaryCart();
    else runInAction(() => (this.isSettled = true));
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

  /** In dong. */
  getTotalPrice(): number {
    const products = this.cartProducts.reduce((sum, line) => sum + totalOf(line), 0);
    return Math.max(0, products - this.cartResponse.voucherDiscountTotal);
  }

  /** The level that holds of the offers for who buys enough else. */
  get activePwpLevel(): PWPItem | undefined {
    return this.cartResponse.pwpItems.find(({ isActive }) => isActive);
  }

  /** Empties the cart after an order. */
  onCheckOut(): void {
    this.clear();
    void this.inTurn(() => ECMRepository.removeTemporaryCartOnline());
  }

  /** Saves the cart. What is wrong with it and can be mended is told, mended, and sent once more. */
  private async save(): Promise<ResponseCart> {
    const [place, sent] = [placeOfCart(), this.cart];
    const valid = withoutMissedVouchers(sent);
    if (valid.vouchers !== sent.vouchers) void events.cartRefused.announce({ message: "vc_cart_not_valid" });
    const answer = await this.send(valid);
    // What comes of another store's or member's cart says nothing of this one.
    if (place !== placeOfCart()) return answer;
    if (answer.status === "success") {
      this.take(answer, sent);
      return answer;
    }
    if (answer.wrongVouchers.length > 0) runInAction(() => (this.voucherNotes = answer.voucherNotes));
    await tell(answer);
    if (place !== placeOfCart()) return answer;
    const corrected = correctCart(valid, answer, this.accepted);
    const second = corrected && (await this.send(corrected));
    if (place !== placeOfCart()) return answer;
    const isMended = second?.status === "success";
    this.take(isMended ? second : this.cartResponse, sent);
    return isMended && answer.limits.length === 0 ? second : answer;
  }

  private send(cart: Cart): Promise<ResponseCart> {
    return ECMRepository.saveTempCartOnline(cart, { pwpLevelId: this.activePwpLevel?.id });
  }

  private get cart(): Cart {
    return { lines: this.cartProducts, vouchers: this.vouchers };
  }

  private get accepted(): Cart {
    const { listProduct, vouchers } = this.cartResponse;
    return { lines: listProduct, vouchers };
  }

  /** Puts the back end's cart in the place of the one that it knew, under what has been changed since. */
  private take(answer: CartAnswer, known: Cart): void {
    const levelBefore = this.activePwpLevel;
    const changed = this.cart;
    const offered = answer.listProduct.filter(({ price, disable }) => price > 0 && disable !== 2);
    const isThere = ({ stock, skipStock }: ECMProduct) => stock >= 1 || skipStock === 1;
    const sold = offered.filter(({ disable }) => disable !== 0);
    this.cartResponse = answer;
    if (answer.vouchers.length > 0) this.voucherNotes = undefined;
    this.disabledProducts = offered.filter(({ disable }) => disable === 0);
    this.outOfStockProducts = sold.filter(line => !isThere(line));
    this.isSettled = changed.lines === known.lines && changed.vouchers === known.vouchers;
    if (changed.vouchers === known.vouchers) this.vouchers = answer.vouchers;
    this.setLines(withChanges(sold.filter(isThere), known.lines, changed.lines));
    if (answer.clearPwp) this.loseOffers(levelBefore);
    this.warnOfLimits();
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

  /** Who has fallen below a level can't keep what was bought at its prices. */
  private loseOffers(before?: PWPItem): void {
    const now = this.activePwpLevel;
    const lines = this.cartProducts.filter(({ type }) => type !== ProductType.pwp);
    if (lines.length === this.cartProducts.length || (now && now.priceCart >= (before?.priceCart ?? 0)))
      return;
    void events.cartRefused.announce({ message: "warning_pwp_level" });
    this.change({ lines });
    void this.saveSoon();
  }

  /** Each store has its own. What the one before hasn't been told yet it still gets. */
  private async changeStore(before: number): Promise<void> {
    if (before === -1) return;
    const unsaved = this.isSettled ? undefined : this.cart;
    if (unsaved) void this.inTurn(() => ECMRepository.saveTempCartOnline(unsaved, { storeId: before }));
    this.clear();
    await this.viewCartOnlineBaseStore();
  }

  /** One request after the other. */
  private inTurn<T>(request: () => Promise<T>): Promise<T> {
    const done = this.lastRequest.then(request);
    this.lastRequest = done.catch(() => {});
    return done;
  }

  private change({ lines = this.cartProducts, vouchers = this.vouchers }: Partial<Cart>): void {
    this.isSettled = false;
    this.vouchers = vouchers;
    this.setLines(lines);
  }

  private clear(): void {
    clearTimeout(this.timer);
    this.cartResponse = EMPTY;
    this.outOfStockProducts = [];
    this.disabledProducts = [];
    this.vouchers = [];
    this.voucherNotes = undefined;
    this.warned.clear();
    this.isSettled = true;
    this.viewStatus = undefined;
    this.setLines([]);
  }

  private setLines(lines: ECMProduct[]): void {
    this.cartProducts = lines;
    if (lines.length === 0) return void StorageManager.clearStorageByKey(LOCAL_CART);
    void StorageManager.setStorage(LOCAL_CART, JSON.stringify(lines.map(writeECMProduct)));
    const state = { storeId: GlobalConfig.storeId, isSettled: this.isSettled };
    void StorageManager.setStorage(STATE_OF_CART, JSON.stringify(state));
  }

  /** Shows the phone's copy, once the start-up has chosen the store that it may belong to. */
  private async loadShoppingList(): Promise<void> {
    await when(() => GlobalConfig.storeId !== -1);
    try {
      const [lines, state] = await Promise.all(
        [LOCAL_CART, STATE_OF_CART].map(StorageManager.getObjectByKey),
      );
      const { storeId, isSettled } = JSON.parse(`${state}`);
      if (storeId !== GlobalConfig.storeId || typeof lines !== "string") return;
      const stored = (JSON.parse(lines) as unknown[]).map(line => readECMProduct(new JsonReader(line)));
      runInAction(() => {
        this.cartResponse = { ...EMPTY, listProduct: stored };
        this.cartProducts = withChanges(stored, [], this.cartProducts);
        this.isSettled &&= isSettled;
      });
    } catch {
      // A copy that can't be read is an empty cart.
    }
  }
}

/** Whose cart is the one at hand. */
const placeOfCart = () => `${GlobalConfig.storeId}/${currentMember()}`;

/** Members pay what the back end has worked out, or until it has the member price of one times the number. */
function totalOf({ price, memberPrice, subTotal, count, gift }: ECMProduct): number {
  const isAtMemberPrice = memberPrice >= 1 && isCardMember();
  return (isAtMemberPrice ? subTotal || memberPrice * count : price * count) + giftTotal(gift);
}

/** Tells why the back end refuses a cart. Resolves when the shopper has read what needs an answer. */
async function tell({ message, limits, reasons, voucherNotes }: CartRefusal): Promise<void> {
  if (limits.length > 0) await showBuyLimitDialog(limits);
  else void events.cartRefused.announce({ message: reasons.join("\n") || message, voucherNotes });
}
