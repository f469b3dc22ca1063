import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { mainApi, noSuchThing } from "~/core/mainApi";
import { nameVoucher, voucherLists } from "~/model/cart/cartVouchers";
import {
  type Cart,
  type ResponseCart,
  readCartAnswer,
  readCartRefusal,
  readSavedCart,
} from "~/model/cart/ResponseCart";
import { type ECMProduct, ProductType, readECMProduct } from "~/model/product/ECMProduct";
import { typeInCart } from "~/model/product/productFacts";
import type { VouchersType } from "~/model/voucher/VoucherLoyalty";

const PATIENCE = 10_000;
/** A save is waited for behind a loading dialog. */
const SAVING = 60_000;

/** The cart that the back end keeps for each shopper and store, and what is asked about products one by one. */
export const ECMRepository = {
  /** Puts a cart in the place of the back end's. Gives the one that comes of it. */
  saveTempCartOnline(
    cart: Cart,
    { storeId = GlobalConfig.storeId, pwpLevelId }: { storeId?: number; pwpLevelId?: number } = {},
  ): Promise<ResponseCart> {
    const hasOffers = cart.lines.some(({ type }) => type === ProductType.pwp);
    const body = {
      listProduct: cart.lines.map(describeLine),
      platform: 1,
      // 0 says that the offers were given up.
      idLevel: hasOffers || pwpLevelId === 0 ? pwpLevelId : undefined,
      ...describeVouchers(cart),
    };
    const request = { ...ofCart, query: { storeId }, timeout: SAVING, refused: readCartRefusal };
    return mainApi.change("/loyalty/cart/save", body, readSavedCart, request);
  },

  loadCartOnlineBaseStore(storeId = GlobalConfig.storeId): Promise<ResponseCart> {
    const request = {
      ...ofCart,
      query: { storeId },
      retries: true,
      timeout: PATIENCE,
      refused: readCartRefusal,
    };
    return mainApi.look("/loyalty/cart/view", readCartAnswer, request);
  },

  /** Empties the back end's cart. */
  removeTemporaryCartOnline(storeId: number): Promise<ResponseCart> {
    const body = { listProduct: [], platform: 1, listVoucher: [], listPmh: [], listVoucherDelivery: [] };
    const request = { ...ofCart, as: undefined, query: { storeId }, retries: true, timeout: PATIENCE };
    return mainApi.change("/loyalty/cart/save", body, readCartAnswer, {
      ...request,
      refused: readCartRefusal,
    });
  },

  /** The product of the current store with a barcode; null where there is none. */
  fetchProductDetail(barcode: string): Promise<ECMProduct | null | undefined> {
    return mainApi.post<ECMProduct | null>(
      "order2/product-detail",
      () => ({ barcode, siteCode: currentStore.getCurrentStore().siteCode }),
      answer => readECMProduct(answer.object("message")),
      { ...ofProduct, anyStatus: "missing", refused: noSuchThing },
    );
  },

  /** What so many of a product cost a member, in dong; 0 where there is no price for members. */
  async calPriceFromQuantity({ barcode, price }: ECMProduct, count: number): Promise<number> {
    const total = await mainApi.post(
      "order2/calculate-member-price-info",
      () => ({ barcode, sitecode: currentStore.getCurrentStore().siteCode, count, price }),
      answer => answer.object("data").int("total", 0),
      { ...ofProduct, anyHttpStatus: true },
    );
    return total ?? 0;
  },
};

const ofProduct = { as: "secure", timeout: PATIENCE, retries: true, ofMember: true } as const;
const ofCart = { as: "cart", ofMember: true, anyStatus: "missing" } as const;

function describeLine(line: ECMProduct) {
  const { id, idProduct, barcode, count, schemeId, gift } = line;
  const type = typeInCart(line);
  if (idProduct !== undefined) return { id, id_product: idProduct, barcode, count, type, schemeId };
  const chosen = gift?.list.filter(({ count }) => count > 0).map(({ id, count }) => ({ id, count }));
  return { id, barcode, count, type, schemeId, gift: chosen ?? {} };
}

/** In the order in which the back end wants them. */
const SENT_TYPES: VouchersType[] = ["Voucher", "PMH", "Delivery", "FunderZuLoyalty", "Loyalty"];

function describeVouchers({ vouchers }: Cart): Record<string, unknown[]> {
  return Object.fromEntries(
    SENT_TYPES.map(type => [
      voucherLists[type].sent,
      vouchers.filter(({ vouchersType }) => vouchersType === type).map(nameVoucher),
    ]),
  );
}
