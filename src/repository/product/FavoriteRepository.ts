/*
 * Lists the member's favourite products and adds or removes one by its barcode. All three requests
 * are made for the member and name the current store. Adding and removing share change, where the
 * action is the last part of the path.
 */
import { currentStore } from "~/core/currentStore";
import { mainApi } from "~/core/mainApi";
import { type FavoritePage, readFavoritePage } from "~/model/product/ECMFavoriteProduct";

const PATIENCE = 60_000;

/** The products that the member marked with the heart. */
export const FavoriteRepository = {
  loadFavoriteProducts(page: number): Promise<FavoritePage | undefined> {
    return mainApi.post(
      "favorite-product/list-favorite-product",
      () => ({ siteCode: currentStore.getCurrentStore().siteCode, page }),
      answer => readFavoritePage(answer.object("message")),
      { as: "secure", timeout: PATIENCE, anyStatus: true, ofMember: true },
    );
  },

  addProductToFavoriteList: (barcode: string) => change("add", barcode),
  removeProductFromFavoriteList: (barcode: string) => change("remove", barcode),
};

/** False when the back end didn't take it. */
async function change(action: "add" | "remove", barcode: string): Promise<boolean> {
  // The reader ignores what the answer says, so an answer that mainApi accepts counts as done.
  const isDone = await mainApi.post(
    `favorite-product/${action}`,
    () => ({ barcode, siteCode: currentStore.getCurrentStore().siteCode }),
    () => true,
    { as: "secure", timeout: 10_000, retries: true, anyHttpStatus: true, ofMember: true },
  );
  // Undefined, which stands for no usable answer, becomes false, so callers get a plain yes or no.
  return isDone ?? false;
}
