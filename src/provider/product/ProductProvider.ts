import { action, computed, makeObservable, observable, observableRef } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { type GalleryEntry, galleryOf } from "~/model/product/productFacts";
import { ProductDetailRepository } from "~/repository/product/ProductDetailRepository";
import { ECMLoadMoreProduct } from "./ECMLoadMoreProduct";

/** What one open product page shows. The sheet over it, in which a variant is chosen, shares it. */
export class ProductProvider {
  readonly memberPrices = new ApiResponse(
    () => ProductDetailRepository.fetchMemberPriceList(this.currentProduct.barcode),
    ["store"],
  );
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

  constructor(readonly currentProduct: ECMProduct) {
    this.couldBeLike = new ECMLoadMoreProduct({}, { list: "couldBeLike", barcode: currentProduct.barcode });
    this.productHasSelectedPromotion = this.ownOffer;
    makeObservable(this, {
      currentVariationProduct: observableRef,
      productHasSelectedPromotion: observableRef,
      currentThumb: observable,
      shownProduct: computed,
      gallery: computed,
      setCurrentVariationProduct: action,
      setCurrentProductHasSelectedPromotion: action,
      updateCurrentThumb: action,
    });
  }

  get shownProduct(): ECMProduct {
    return this.currentVariationProduct ?? this.currentProduct;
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
