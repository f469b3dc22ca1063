import { makeAutoObservable } from "mobx";
import type { ECMProduct } from "~/model/product/ECMProduct";
import type { ProductProvider } from "./ProductProvider";

/** Which option of each attribute the shopper has chosen, and so which product of a family. */
export class OptionChoice {
  /** The chosen options, by the position of their attribute. */
  private chosen: (number | undefined)[] = [];
  /** Its products. The page's own stands among them as it was opened: at the price of a flash sale, for example. */
  private readonly family: ECMProduct[];

  constructor(private readonly page: ProductProvider) {
    const { currentProduct } = page;
    this.family = (currentProduct.parent?.list ?? []).map(product =>
      product.id === currentProduct.id ? { ...currentProduct, attributes: product.attributes } : product,
    );
    makeAutoObservable<this, "page" | "family">(this, { page: false, family: false });
    this.choose(page.productHasSelectedPromotion ?? page.currentProduct);
  }

  /** Whether the options designate a product. Where there is nothing to choose it needs none. */
  get isComplete(): boolean {
    const { currentProduct, currentVariationProduct } = this.page;
    if (!currentProduct.parent?.attributes.length) return true;
    const own = optionsOf(currentVariationProduct);
    return own.length > 0 && own.every(option => this.chosen.includes(option));
  }

  isChosen(option: number): boolean {
    return this.chosen.includes(option);
  }

  /** Whether the product that the choice has led to so far comes without an option. */
  isElsewhere(option: number): boolean {
    const { currentVariationProduct } = this.page;
    return currentVariationProduct !== undefined && !optionsOf(currentVariationProduct).includes(option);
  }

  /** Chooses an option, or none of that attribute. What no longer goes with it is chosen no more. */
  select(position: number, option: number | undefined): void {
    const isReplaced = Boolean(this.chosen[position]);
    this.chosen[position] = option;
    const match = option && this.find(isReplaced ? [option] : this.chosen, option);
    if (match) this.page.setCurrentVariationProduct(match);
    const own = optionsOf(this.page.currentVariationProduct);
    this.chosen = this.chosen.map(other => (other && own.includes(other) ? other : undefined));
    if (!this.chosen.some(Boolean)) this.page.setCurrentVariationProduct(undefined);
  }

  /** Chooses all options of a product of the family. */
  choose(product: ECMProduct): void {
    const { parent } = this.page.currentProduct;
    if (!parent) return;
    const whole = this.family.find(({ id }) => id === product.id) ?? product;
    const own = optionsOf(whole);
    this.chosen = parent.attributes.map(({ status, options }) =>
      status === 1 ? options.find(option => option.status === 1 && own.includes(option.id))?.id : undefined,
    );
    if (this.chosen.some(Boolean)) this.page.setCurrentVariationProduct(whole);
  }

  clear(): void {
    this.chosen = [];
    this.page.setCurrentVariationProduct(undefined);
  }

  /**
   * The last product with an option. One that has all that is chosen goes first: else some could never be reached, as
   * each option would lead away from the other.
   */
  private find(chosen: (number | undefined)[], option: number): ECMProduct | undefined {
    const withOption = this.family.filter(product => optionsOf(product).includes(option));
    const isWhole = (product: ECMProduct) =>
      chosen.every(other => !other || optionsOf(product).includes(other));
    return withOption.findLast(isWhole) ?? withOption.at(-1);
  }
}

const optionsOf = (product?: ECMProduct) =>
  (product?.attributes ?? []).flatMap(({ option }) => option?.id ?? []);
