import { action, computed, makeObservable, observable, observableRef, runInAction } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import type { FlashSaleItem } from "~/model/flash-sale/FlashSaleItem";
import { type FlashSaleScheme, isLate } from "~/model/flash-sale/FlashSaleScheme";
import type { ECMProduct } from "~/model/product/ECMProduct";
import type { MemberPrice } from "~/model/product/MemberPrice";
import { type GalleryEntry, galleryOf } from "~/model/product/productFacts";
import { FlashSaleRepository } from "~/repository/flash-sale/FlashSaleRepository";
import { ProductDetailRepository } from "~/repository/product/ProductDetailRepository";
import { ECMLoadMoreProduct } from "./ECMLoadMoreProduct";

/** The flash sale on whose page a product was opened, and the time slot in which it is on sale. */
export interface Sale {
  flashSaleItem?: FlashSaleItem;
  scheme?: FlashSaleScheme;
}

/** What one open product page shows. The sheet over it, in which a variant is chosen, shares it. */
export class ProductProvider {
  /** Of the product and of each of its variants that was looked at, by their barcodes. */
  private readonly allMemberPrices = new Map<string, ApiResponse<MemberPrice[]>>();
  readonly buyTogetherProducts = new ApiResponse(
    () => ProductDetailRepository.fetchProductsCouldCouldBeByTogether(this.currentProduct.barcode),
    ["store"],
  );
  /** What who looks at it may like too. */
  readonly couldBeLike: ECMLoadMoreProduct;
  /** The variant that is chosen in the sheet. */
  currentVariationProduct?: ECMProduct;
  /** The product, or its variant, whose gifts are in sight. */
  productHasSelectedPromotion?: ECMProduct;
  /** Which of the gallery's entries is seen. */
  currentThumb = 0;

  constructor(
    readonly currentProduct: ECMProduct,
    /** As it stands now. */
    public sale: Sale = {},
  ) {
    this.couldBeLike = new ECMLoadMoreProduct({}, { list: "couldBeLike", barcode: currentProduct.barcode });
    this.productHasSelectedPromotion = this.ownOffer;
    makeObservable(this, {
      sale: observableRef,
      currentVariationProduct: observableRef,
      productHasSelectedPromotion: observableRef,
      currentThumb: observable,
      slots: computed,
      shownProduct: computed,
      gallery: computed,
      setCurrentVariationProduct: action,
      setCurrentProductHasSelectedPromotion: action,
      updateCurrentThumb: action,
    });
  }

  /** Asks how its time slot stands: who waits for it can buy as soon as it has begun. False when that can't be had. */
  async followSale(): Promise<boolean> {
    const { flashSaleItem, scheme } = this.sale;
    const found = scheme && (await FlashSaleRepository.findFlashSale(scheme.flashSaleId));
    if (!found) return found === null;
    const slot = found.slots.find(({ id }) => id === scheme.id) ?? scheme;
    runInAction(() => (this.sale = { flashSaleItem: flashSaleItem && found, scheme: slot }));
    return !isLate(slot);
  }

  /** The time slots that tell when its sale changes. */
  get slots(): FlashSaleScheme[] {
    const { flashSaleItem, scheme } = this.sale;
    return flashSaleItem?.slots ?? (scheme ? [scheme] : []);
  }

  get shownProduct(): ECMProduct {
    return this.currentVariationProduct ?? this.currentProduct;
  }

  /** What members pay for several of the product in sight. */
  get memberPrices(): ApiResponse<MemberPrice[]> {
    const { barcode } = this.shownProduct;
    const known = this.allMemberPrices.get(barcode);
    const prices =
      known ?? new ApiResponse(() => ProductDetailRepository.fetchMemberPriceList(barcode), ["store"]);
    this.allMemberPrices.set(barcode, prices);
    return prices;
  }

  get gallery(): GalleryEntry[] {
    return galleryOf(this.shownProduct);
  }

  /** Chooses a variant and its gifts; none leaves the product that the page was opened for. */
  setCurrentVariationProduct(product?: ECMProduct): void {
    this.currentVariationProduct = product;
    this.productHasSelectedPromotion = product ?? this.ownOffer;
    this.currentThumb = 0;
  }

  setCurrentProductHasSelectedPromotion(product?: ECMProduct): void {
    this.productHasSelectedPromotion = product;
  }

  updateCurrentThumb(index: number): void {
    this.currentThumb = index;
  }

  /** The gifts of a product are in sight by themselves; those of variants are chosen from. */
  private get ownOffer(): ECMProduct | undefined {
    const { gift, parent } = this.currentProduct;
    return gift && !parent ? this.currentProduct : undefined;
  }
}
