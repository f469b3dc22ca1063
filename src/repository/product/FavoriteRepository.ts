import { currentStore } from "~/core/currentStore";
import { mainApi } from "~/core/mainApi";
import { type ECMFavoriteProduct, readECMFavoriteProduct } from "~/model/product/ECMFavoriteProduct";

export const FavoriteRepository = {
  /** One page of the member's favourite products. */
  loadFavoriteProducts(page: number): Promise<ECMFavoriteProduct[] | undefined> {
    return mainApi.post(
      "favorite-product/list-favorite-product",
      () => ({ siteCode: currentStore.getCurrentStore().siteCode, page }),
      answer => answer.object("message").list("favoriteProducts", readECMFavoriteProduct),
      { as: "secure" },
    );
  },
};
