/*
 * Loads the member price tiers of a product and the products bought along with it, by barcode and
 * current store. Both answers come without a status, so both requests set anyStatus.
 */
import { currentStore } from "~/core/currentStore";
import { mainApi } from "~/core/mainApi";
import { type ECMProduct, readECMProduct } from "~/model/product/ECMProduct";
import { type MemberPrice, readMemberPrice } from "~/model/product/MemberPrice";

/** What the page of a product shows beside it, in the current store. */
export const ProductDetailRepository = {
  fetchMemberPriceList(barcode: string): Promise<MemberPrice[] | undefined> {
    return mainApi.post(
      "/order2/GetMemberPriceInfo",
      () => ({ sitecode: currentStore.getCurrentStore().siteCode, barcode }),
      answer => answer.wholeList("data", readMemberPrice),
      { anyStatus: true },
    );
  },

  /** What others buy with it. */
  fetchProductsCouldCouldBeByTogether(barcode: string): Promise<ECMProduct[] | undefined> {
    // Asks for the first page alone. The reader is wrapped so that readECMProduct gets the product
    // and no further argument that list may pass.
    return mainApi.post(
      "/order2/listBuyTogether",
      () => ({ siteCode: currentStore.getCurrentStore().siteCode, barcode, page: 1 }),
      answer => answer.list("products", product => readECMProduct(product), []),
      { anyStatus: true },
    );
  },
};
