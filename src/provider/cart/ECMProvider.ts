import { action, computed, makeObservable } from "mobx";
import { events } from "~/core/events";
import { text } from "~/locale/AppTranslations";
import { activeLevel, type PWPItem } from "~/model/cart/PWPItem";
import type { CartAnswer, ResponseCart } from "~/model/cart/ResponseCart";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { isAdultsOnly, lineTotal, priceOf } from "~/model/product/productFacts";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { changesBetween } from "./cartChanges";
import { findLine, withOffersOf, withoutOffers, withProduct } from "./cartLines";
import { SharedCart } from "./SharedCart";
import { withGift } from "./withGift";

const MOST_LINES = 100;

/** What pages ask of the cart, and change in it, by the rules of the shop. */
export class ECMProvider extends SharedCart {
  constructor() {
    super();
    makeObservable(this, { activePwpLevel: computed, dropVoucherNotes: action });
  }

  /**
   * Sets how many of a product are in the cart. A line that is put back among those where it stood gets its place. Gives
   * the key of why not, which the shopper has been told.
   */
  addNewProduct(
    product: ECMProduct,
    quantity: number,
    among?: ECMProduct[],
  ): "e_add_error_max_count" | undefined {
    const lines = withProduct(this.cartProducts, { ...product, count: quantity }, among);
    if (lines.length > Math.max(MOST_LINES, this.cartProducts.length)) {
      AppSnackBar.showFlushbar(text("e_add_error_max_count"));
      return "e_add_error_max_count";
    }
    this.change({ lines });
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

  /** How many of a product are in the cart. */
  availableInShoppingList(product: ECMProduct): number {
    return findLine(this.cartProducts, product)?.count ?? 0;
  }

  /** Whether so many of a product are in the cart already, at the price that is shown with it. */
  holds(product: ECMProduct, quantity: number): boolean {
    const lines = withProduct(this.cartProducts, { ...product, count: quantity });
    return changesBetween({ lines: this.cartProducts }, { lines }).length === 0;
  }

  /** False when the cart already has all that the back end gave, which was less than had been asked for. */
  isMoreGranted(product: ECMProduct): boolean {
    const granted = findLine(this.cartResponse.listProduct, product);
    if (granted?.skipStock !== 0 || granted.count >= granted.countOld) return true;
    return this.availableInShoppingList(product) < granted.count;
  }

  /** What the store has run out of. */
  get outOfStockProducts(): ECMProduct[] {
    return this.sorted.outOfStock;
  }

  /** What it doesn't sell now. */
  get disabledProducts(): ECMProduct[] {
    return this.sorted.disabled;
  }

  /** What was in the cart and isn't in its range any more. */
  get removedProducts(): ECMProduct[] {
    return this.sorted.removed;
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
    return activeLevel(this.cartResponse);
  }

  protected follow(answer: CartAnswer, before: CartAnswer, shown: ECMProduct[]): void {
    this.followLevel(answer, activeLevel(before));
    this.warnOfLimits(before);
    this.warnOfPrices(shown);
  }

  /** A flash sale may have ended, or the page been old on which something was chosen. */
  private warnOfPrices(shown: ECMProduct[]): void {
    const isDearer = this.cartProducts.some(line => priceOf(line) > priceOf(findLine(shown, line) ?? line));
    if (isDearer) AppSnackBar.showFlushbar(text("e_flash_sale_checkout_warning_desc"));
  }

  /** A member price may hold for a limited number only. The shopper is told once for each product. */
  private warnOfLimits({ listProduct: before }: CartAnswer): void {
    const isLimited = ({ maxCalcNum }: ECMProduct) => maxCalcNum === 1;
    const wasLimited = ({ barcode }: ECMProduct) =>
      before.some(line => line.barcode === barcode && isLimited(line));
    const isNew = this.cartProducts.some(line => isLimited(line) && !wasLimited(line));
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
}
