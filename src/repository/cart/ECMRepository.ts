import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { JsonReader } from "~/core/JsonReader";
import { get, post } from "~/core/loyaltyHttp";
import { loyaltyHeader } from "~/core/loyaltyRequest";
import { mainApi, readSuccess } from "~/core/mainApi";
import { retry } from "~/core/retry";
import { HourDeliveryInf } from "~/model/checkout/HourDeliveryInf";
import { ECMProduct } from "~/model/product/ECMProduct";
import { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";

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
    return readSuccess(
      async () => post(cartUrl("save"), JSON.stringify(body), await loyaltyHeader()),
      answer => this.readCart(answer),
    );
  }

  loadCartOnlineBaseStore(): Promise<ECMProduct[] | undefined> {
    return readSuccess(
      () => retry(async () => get(cartUrl("view"), await loyaltyHeader(), PATIENCE)),
      answer => this.readCart(answer),
    );
  }

  /** Empties the back end's cart. */
  async removeTemporaryCartOnline(): Promise<void> {
    const body = { listProduct: [], platform: 1, listVoucher: [], listPmh: [], listVoucherDelivery: [] };
    await readSuccess(
      () => retry(() => post(cartUrl("save"), JSON.stringify(body), {}, PATIENCE)),
      () => true,
    );
  }

  /** The product of the current store with a barcode. */
  fetchProductDetail(barcode: string): Promise<ECMProduct | undefined> {
    return mainApi.postSecure(
      "order2/product-detail",
      () => ({ barcode, siteCode: currentStore.getCurrentStore().siteCode }),
      answer => new ECMProduct(answer.object("message")),
      { timeout: PATIENCE, retries: true },
    );
  }

  /** Whether the current store delivers within the hour now. */
  getFastDeliveryInfor(): Promise<HourDeliveryInf | undefined> {
    return mainApi.postSecure(
      "order2/hour-delivery",
      () => ({ sitecode: currentStore.getCurrentStore().siteCode }),
      answer => new HourDeliveryInf(answer.object("message")),
      { timeout: PATIENCE, retries: true, anyStatus: true },
    );
  }

  private readCart(answer: JsonReader): ECMProduct[] {
    this.listVoucherAll = VOUCHER_LISTS.flatMap(key =>
      answer.list(key, json => new VoucherLoyalty(json), []),
    );
    return answer.list("listProduct", json => new ECMProduct(json, "category"), []);
  }
}

export const ECMRepository = new ECMRepositoryClient();

const cartUrl = (action: string) =>
  GlobalConfig.getAPIUrl(`/loyalty/cart/${action}?storeId=${GlobalConfig.storeId}`);
