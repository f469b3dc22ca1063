import { currentStore } from "~/core/currentStore";
import { mainApi } from "~/core/mainApi";
import { ECMFavoriteProduct } from "~/model/product/ECMFavoriteProduct";

export const FavoriteRepository = {
  /** One page of the member's favourite products. */
  loadFavoriteProducts(page: number): Promise<ECMFavoriteProduct[] | undefined> {
    return mainApi.postSecure(
      "favorite-product/list-favorite-product",
      () => ({ siteCode: currentStore.getCurrentStore().siteCode, page }),
      answer => answer.object("message").list("favoriteProducts", json => new ECMFavoriteProduct(json)),
    );
  },
};
