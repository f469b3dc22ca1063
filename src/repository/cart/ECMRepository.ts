import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { JsonReader } from "~/core/JsonReader";
import { mainApi, noSuchThing } from "~/core/mainApi";
import { type HourDeliveryInf, readHourDeliveryInf } from "~/model/checkout/HourDeliveryInf";
import { type ECMProduct, readECMProduct } from "~/model/product/ECMProduct";
import { readVoucherLoyalty, type VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";

const PATIENCE = 10_000;

const VOUCHER_LISTS = [
  "listVoucherDelivery",
  "listVoucher",
  "listPmh",
  "listVoucherZuLoyalty",
  "listVoucherLoyalty",
];

/** The client of the cart that the back end keeps for each member and store. */
class ECMRepositoryClient {
  /** The vouchers that the back end's cart held in its last answer. */
  listVoucherAll: VoucherLoyalty[] = [];
  /** The id of the order that was placed last. */
  transactionId?: number;

  /** Puts these lines in the place of the back end's cart. Gives the cart that comes of it. */
  saveTempCartOnline(products: ECMProduct[]): Promise<ECMProduct[] | undefined> {
    const body = {
      listProduct: products.map(({ id, barcode, count, type, schemeId }) => ({
        id,
        barcode,
        count,
        type,
        schemeId,
        gift: {},
      })),
      platform: 1,
      listVoucher: [],
      listPmh: [],
      listVoucherDelivery: [],
      listLoyaltyZuVoucher: [],
      listLoyaltyVoucher: [],
    };
    return mainApi.post("/loyalty/cart/save", body, answer => this.readCart(answer), {
      query: storeOfCart,
      ofMember: true,
    });
  }

  loadCartOnlineBaseStore(): Promise<ECMProduct[] | undefined> {
    return mainApi.get("/loyalty/cart/view", answer => this.readCart(answer), {
      query: storeOfCart,
      ofMember: true,
      retries: true,
      timeout: PATIENCE,
    });
  }

  /** Empties the back end's cart. */
  async removeTemporaryCartOnline(): Promise<void> {
    const body = { listProduct: [], platform: 1, listVoucher: [], listPmh: [], listVoucherDelivery: [] };
    const request = { query: storeOfCart, ofMember: true, retries: true, timeout: PATIENCE };
    await mainApi.post("/loyalty/cart/save", body, () => true, request);
  }

  /** The product of the current store with a barcode; null where there is none. */
  fetchProductDetail(barcode: string): Promise<ECMProduct | null | undefined> {
    return mainApi.post<ECMProduct | null>(
      "order2/product-detail",
      () => ({ barcode, siteCode: currentStore.getCurrentStore().siteCode }),
      answer => readECMProduct(answer.object("message")),
      { as: "secure", timeout: PATIENCE, retries: true, refused: noSuchThing },
    );
  }

  /** Whether the current store delivers within the hour now. */
  getFastDeliveryInfor(): Promise<HourDeliveryInf | undefined> {
    return mainApi.post(
      "order2/hour-delivery",
      () => ({ sitecode: currentStore.getCurrentStore().siteCode }),
      answer => readHourDeliveryInf(answer.object("message")),
      { as: "secure", timeout: PATIENCE, retries: true, anyStatus: true },
    );
  }

  private readCart(answer: JsonReader): ECMProduct[] {
    this.listVoucherAll = VOUCHER_LISTS.flatMap(key => answer.wholeList(key, readVoucherLoyalty, []));
    return answer.wholeList("listProduct", json => readECMProduct(json, "category"), []);
  }
}

export const ECMRepository = new ECMRepositoryClient();

const storeOfCart = () => ({ storeId: GlobalConfig.storeId });
