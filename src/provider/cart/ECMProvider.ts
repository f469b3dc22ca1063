import { makeAutoObservable, observableRef, reaction, runInAction, when } from "mobx";
import { currentMember, onSignOut } from "~/core/currentMember";
import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { StorageManager } from "~/core/storage/StorageManager";
import { text } from "~/locale/AppTranslations";
import type { CartRefusal, ResponseCart } from "~/model/cart/ResponseCart";
import { type ECMProduct, ProductType, readECMProduct, writeECMProduct } from "~/model/product/ECMProduct";
import { priceOf } from "~/model/product/productFacts";
import { onLeave } from "~/platform/app";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { changesBetween, findLine, withChanges, withCount, withinLimits } from "./cartLines";
import { showBuyLimitDialog } from "./showBuyLimitDialog";

/** The copy on the phone, which the next start shows. */
const LOCAL_CART = "_keyLocaleEcommerce";
/** The store whose cart that is, and whether the back end knows all of it. */
const STATE_OF_CART = "_keyLocaleEcommerceState";

const MOST_LINES = 100;
/** Milliseconds after the last of several taps. */
const PAUSE = 1000;
/**
 * The cart of the current store. Three copies of it exist: the shopper's, the phone's and the back end's. Only the
 * shopper's is ever changed: at once, and kept on the phone with it. The whole of it then goes out, one request at a
 * time, changes that come together as one. The answer takes the place of what was sent, a refusal takes back just what
 * that request had changed, and what the shopper has changed meanwhile is laid over both and goes out next.
 */
export class ECMProvider {
  cartProducts: ECMProduct[] = [];
  /** What the store has run out of, and what it doesn't sell now, as the last answer had it. */
  outOfStockProducts: ECMProduct[] = [];
  disabledProducts: ECMProduct[] = [];
  /** Whether the back end has taken all that the shopper has changed. */
  isSettled = true;
  /** The lines as the back end last had them. */
  private confirmed: ECMProduct[] = [];
  private readonly loaded = this.loadShoppingList();
  private lastRequest: Promise<unknown> = this.loaded;
  private nextSave?: Promise<ResponseCart>;
  /** Those who wait for a save that hasn't begun. */
  private readonly waiting: ((answer: Promise<ResponseCart>) => void)[] = [];
  private timer?: ReturnType<typeof setTimeout>;

  constructor() {
    makeAutoObservable<this, "confirmed" | "loaded" | "lastRequest" | "nextSave" | "waiting" | "timer">(
      this,
      {
        cartProducts: observableRef,
        outOfStockProducts: observableRef,
        disabledProducts: observableRef,
        confirmed: false,
        loaded: false,
        lastRequest: false,
        nextSave: false,
        waiting: false,
        timer: false,
      },
    );
    onSignOut(() => this.clear());
    onLeave(() => this.isSettled || this.saveTemporaryCart());
    reaction(
      () => GlobalConfig.storeId,
      (_, before) => void this.changeStore(before),
    );
  }

  /** Sets how many of a product are in the cart. Gives the key of why not, which the shopper has been told. */
  addNewProduct(product: ECMProduct, quantity: number): "e_add_error_max_count" | undefined {
    const line = findLine(this.cartProducts, product);
    if (!line && quantity > 0 && this.cartProducts.length >= MOST_LINES) {
      AppSnackBar.showFlushbar(text("e_add_error_max_count"));
      return "e_add_error_max_count";
    }
    this.isSettled = false;
    this.setLines(withCount(this.cartProducts, line ?? product, quantity));
    return undefined;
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
    if (!this.isSettled) await this.saveTemporaryCart();
    await this.inTurn(async () => {
      const [place, before] = [placeOfCart(), this.cartProducts];
      const answer = await ECMRepository.loadCartOnlineBaseStore();
      if (place === placeOfCart() && answer.status === "success") this.take(answer.listProduct, before);
    });
  }

  /** Hands the lines that were chosen before the sign-in over to the member's cart at the back end. */
  async syncLocalProductsWhenLogin({ skipReload }: { skipReload: boolean }): Promise<void> {
    await this.inTurn(async () => {
      // Which of these offers a member may have is only known with the member's own cart.
      this.setLines(this.cartProducts.filter(({ type }) => type !== ProductType.pwp));
    });
    if (this.cartProducts.length > 0) await this.saveTemporaryCart();
    if (!skipReload) await this.viewCartOnlineBaseStore();
  }

  /** How many of a product are in the cart. */
  availableInShoppingList(product: ECMProduct): number {
    return findLine(this.cartProducts, product)?.count ?? 0;
  }

  /** False when the back end has already given fewer of a product than were asked for. */
  isMoreGranted(product: ECMProduct): boolean {
    const line = this.cartProducts.find(({ barcode }) => barcode === product.barcode);
    return line?.skipStock !== 0 || line.count >= line.countOld;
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
    return this.cartProducts.reduce((sum, line) => sum + (line.subTotal || priceOf(line) * line.count), 0);
  }

  /** Empties the cart after an order. */
  onCheckOut(): void {
    this.clear();
    void this.inTurn(() => ECMRepository.removeTemporaryCartOnline());
  }

  private async save(): Promise<ResponseCart> {
    const [place, sent] = [placeOfCart(), this.cartProducts];
    const answer = await ECMRepository.saveTempCartOnline(sent);
    // What comes of another store's or member's cart says nothing of this one.
    if (place !== placeOfCart()) return answer;
    if (answer.status === "success") this.take(answer.listProduct, sent);
    else await this.giveUp(sent, answer);
    return answer;
  }

  /** Takes back what the back end refuses, or buys as much of it as may be bought. */
  private async giveUp(refused: ECMProduct[], { message, limits = [] }: CartRefusal): Promise<void> {
    const place = placeOfCart();
    if (limits.length > 0) await showBuyLimitDialog(limits);
    else void events.cartRefused.announce(message);
    if (place !== placeOfCart()) return;
    this.take(this.confirmed, refused);
    const allowed = withinLimits(refused, limits);
    if (changesBetween(refused, allowed).length === 0) return;
    this.setLines(withChanges(this.cartProducts, this.confirmed, allowed));
    await this.save();
  }

  /** Puts the back end's lines in the place of those that it knew, under what has been changed since. */
  private take(lines: ECMProduct[], known: ECMProduct[]): void {
    const changed = this.cartProducts;
    const offered = lines.filter(({ price, disable }) => price > 0 && disable !== 2);
    const isThere = ({ stock, skipStock }: ECMProduct) => stock >= 1 || skipStock === 1;
    this.disabledProducts = offered.filter(({ disable }) => disable === 0);
    const sold = offered.filter(({ disable }) => disable !== 0);
    this.outOfStockProducts = sold.filter(line => !isThere(line));
    this.confirmed = sold.filter(isThere);
    this.isSettled = changed === known;
    this.setLines(withChanges(this.confirmed, known, changed));
  }

  /** Each store has its own. What the one before hasn't been told yet it still gets. */
  private async changeStore(before: number): Promise<void> {
    if (before === -1) return;
    const unsaved = this.isSettled ? undefined : this.cartProducts;
    if (unsaved) void this.inTurn(() => ECMRepository.saveTempCartOnline(unsaved, before));
    this.clear();
    await this.viewCartOnlineBaseStore();
  }

  /** One request after the other. */
  private inTurn<T>(request: () => Promise<T>): Promise<T> {
    const done = this.lastRequest.then(request);
    this.lastRequest = done.catch(() => {});
    return done;
  }

  private clear(): void {
    clearTimeout(this.timer);
    this.confirmed = [];
    this.outOfStockProducts = [];
    this.disabledProducts = [];
    this.isSettled = true;
    this.setLines([]);
    ECMRepository.listVoucherAll = [];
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
        this.confirmed = stored;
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
