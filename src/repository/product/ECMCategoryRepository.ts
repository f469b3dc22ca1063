import { currentStore } from "~/core/currentStore";
import type { Query } from "~/core/http";
import { mainApi } from "~/core/mainApi";
import type { ECMFilter } from "~/model/product/ECMFilter";
import { type ProductPage, readProductPage } from "~/model/product/ProductPage";

/** How many products a full page has. */
export const PAGE_SIZE = 15;

const PATIENCE = 10_000;

/** The lists of products that the back end keeps under an address of their own. */
const LISTS = {
  all: "/order2/listProduct",
  /** Those for which a gift voucher can be used. */
  coupon: "/order2/getProductsPmh",
  /** Those that who looks at a product may like too. */
  couldBeLike: "/order2/listCanLike",
  /** The offers for who buys something else. */
  pwp: "/order2/getProductsPwp",
  memberPrice: "/order2/listProductByMemberPrice",
  quickCommerce: "/order2/list-product-quick-ecommerce",
  /** Something to show to who found nothing. */
  random: "/order2/listProductRandom",
} as const;

export interface ProductListOptions {
  list?: keyof typeof LISTS;
  /** The gift voucher of the list "coupon". */
  couponsId?: number;
  /** The product of the list "couldBeLike". */
  barcode?: string;
}

/** Pages of the current store's products, from 1 on. A page that can't be had is nothing. */
export const ECMCategoryRepository = {
  fetchProductList(
    filter: ECMFilter,
    page: number,
    { list = "all", couponsId, barcode }: ProductListOptions = {},
  ): Promise<ProductPage | undefined> {
    const { category, filterBy, search, hourDelivery = false } = filter;
    return fetchProducts("products", LISTS[list], siteCode => ({
      category,
      filter_by: filterBy,
      search,
      hourDelivery,
      platform: 1,
      page,
      store: siteCode,
      pmh_id: couponsId ?? null,
      sitecode: siteCode,
      ...(barcode !== undefined && { siteCode, barcode }),
    }));
  },

  /** The products for which a voucher can be used. Vouchers of the shop and for the delivery go another way than gift vouchers. */
  fetchVoucherProductList(
    kind: "Voucher" | "Delivery" | "PMH",
    page: number,
    voucherId: number,
  ): Promise<ProductPage | undefined> {
    const path = kind === "PMH" ? "/order2/getProductsPmh" : "/order2/getProductsVoucher";
    return fetchProducts("products", path, sitecode => ({
      voucher_id: voucherId,
      pmh_id: voucherId,
      sitecode,
      page,
      platform: 1,
    }));
  },

  /** The products of a scheme of a campaign. */
  fetchCampaignProductList(schemeId: number, campaignId: number, page: number) {
    return fetchScheme("/campaign/campaignProduct", { page, schemeId, campaignId });
  },

  /** The products of a time slot of a flash sale. */
  fetchFlashSaleProductList(schemeId: number, page: number): Promise<ProductPage | undefined> {
    return fetchProducts("list", "/flashsale/listProduct", storeSiteCode => ({
      storeSiteCode,
      schemeId,
      page,
    }));
  },

  /** The products of a scheme of a stall. */
  fetchStallProductList(schemeId: number, stallId: number, page: number) {
    return fetchScheme("/gh/listProduct", { page, schemeId, ghId: stallId });
  },

  /** The products of a category of the fast delivery. */
  fetchQuickEcommerceProductList(category: number, page: number) {
    return fetchFast("products", LISTS.quickCommerce, page, category, { category });
  },

  /** The products of a counter of the fast delivery. */
  fetchStallQuickEcommerceProductList(quickEcommerceId: number, page: number) {
    return fetchFast("list", "/quick-ecommerce/productDetail", page, quickEcommerceId, { quickEcommerceId });
  },
};

function fetchScheme(path: string, query: Query): Promise<ProductPage | undefined> {
  return mainApi.get(path, answer => readProductPage(answer, "list"), {
    query: () => ({ ...query, storeSiteCode: currentStore.getCurrentStore().siteCode }),
    timeout: PATIENCE,
    retries: true,
  });
}

/** The back end is told twice whose products they are. */
function fetchFast(key: "products" | "list", path: string, page: number, id: number, owner: object) {
  return fetchProducts(
    key,
    path,
    store => ({ store, ...owner }),
    storeSiteCode => ({ page, schemeId: id, storeSiteCode, ghId: id }),
  );
}

async function fetchProducts(
  key: "products" | "list",
  path: string,
  describe: (siteCode: number) => object,
  query: (siteCode: number) => Query = () => ({}),
): Promise<ProductPage | undefined> {
  const inStore =
    <T>(make: (siteCode: number) => T) =>
    () =>
      make(currentStore.getCurrentStore().siteCode);
  return mainApi.post(path, inStore(describe), answer => readProductPage(answer, key), {
    query: inStore(query),
    timeout: PATIENCE,
    retries: true,
  });
}
