import { makeAutoObservable, observableRef, runInAction } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import { onSignOut } from "~/core/currentMember";
import { JsonReader } from "~/core/JsonReader";
import { StorageManager } from "~/core/storage/StorageManager";
import { type ECMProduct, readECMProduct, writeECMProduct } from "~/model/product/ECMProduct";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { FavoriteRepository } from "~/repository/product/FavoriteRepository";

/** The local copy, which a guest fills and the next start shows. */
const LOCAL_CART = "_keyLocaleEcommerce";
const PURCHASE_WITH_PURCHASE = 2;

/** The shopping cart: the lines on this device, and their copy at the back end. */
export class ECMProvider {
  cartProducts: ECMProduct[] = [];
  readonly favoriteProducts = new ApiResponse(
    () => FavoriteRepository.loadFavoriteProducts(1),
    ["store", "members-only"],
  );
  /** The back end's cart of the current store. */
  private readonly temporaryCart = new ApiResponse(async () => {
    await this.ready;
    return ECMRepository.loadCartOnlineBaseStore();
  }, ["store", "members-only"]);
  private look?: Promise<ECMProduct[] | undefined>;
  /** What must be over before the back end's cart is looked at: it may not know the local lines yet. */
  private ready = this.loadShoppingList();

  constructor() {
    makeAutoObservable<this, "ready" | "look">(this, {
      cartProducts: observableRef,
      ready: false,
      look: false,
    });
    onSignOut(() => this.clear());
  }

  /** Shows the back end's cart. One look at a time is enough. */
  async viewCartOnlineBaseStore(): Promise<void> {
    if (this.look) return void (await this.look);
    this.look = this.temporaryCart.load();
    const cart = await this.look;
    this.look = undefined;
    if (cart) this.setCartProducts(cart);
  }

  /** Hands the lines that were chosen before the sign-in over to the member's cart at the back end. */
  async syncLocalProductsWhenLogin({ skipReload }: { skipReload: boolean }): Promise<void> {
    this.ready = this.ready.then(() => this.saveTemporaryCart());
    await this.ready;
    if (!skipReload) await this.viewCartOnlineBaseStore();
  }

  /** In dong. */
  getTotalPrice(): number {
    return this.cartProducts.reduce((sum, { price, count }) => sum + price * count, 0);
  }

  /** Empties the cart after an order. */
  onCheckOut(): void {
    this.clear();
    void ECMRepository.removeTemporaryCartOnline();
  }

  private async loadShoppingList(): Promise<void> {
    const stored = await StorageManager.getObjectByKey(LOCAL_CART).catch(() => undefined);
    if (typeof stored !== "string") return;
    try {
      const lines = (JSON.parse(stored) as unknown[]).map(line => readECMProduct(new JsonReader(line)));
      runInAction(() => (this.cartProducts = lines));
    } catch {
      // A copy that can't be read is an empty cart.
    }
  }

  private async saveTemporaryCart(): Promise<void> {
    const { cartProducts } = this;
    if (cartProducts.length === 0 || cartProducts.some(({ type }) => type === PURCHASE_WITH_PURCHASE)) return;
    await ECMRepository.saveTempCartOnline(cartProducts);
  }

  private clear(): void {
    this.setCartProducts([]);
    ECMRepository.listVoucherAll = [];
  }

  private setCartProducts(products: ECMProduct[]): void {
    this.cartProducts = products;
    void (products.length > 0
      ? StorageManager.setStorage(LOCAL_CART, JSON.stringify(products.map(writeECMProduct)))
      : StorageManager.clearStorageByKey(LOCAL_CART));
  }
}
