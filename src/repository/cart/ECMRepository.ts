import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { JsonReader } from "~/core/JsonReader";
import { type MainRequest, mainApi, noSuchThing } from "~/core/mainApi";
import { type ResponseCart, readErrorProduct } from "~/model/cart/ResponseCart";
import { type HourDeliveryInf, readHourDeliveryInf } from "~/model/checkout/HourDeliveryInf";
import { type ECMProduct, readCartLine, readECMProduct } from "~/model/product/ECMProduct";
import { readVoucherLoyalty, type VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";

const PATIENCE = 10_000;
/** A save is waited for behind a loading dialog. */
const SAVING = 60_000;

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
  saveTempCartOnline(products: ECMProduct[], storeId = GlobalConfig.storeId): Promise<ResponseCart> {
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
    return this.cartOf({ query: { storeId } }, request =>
      mainApi.post("/loyalty/cart/save", body, this.readCart, request),
    );
  }

  loadCartOnlineBaseStore(): Promise<ResponseCart> {
    const patience = { retries: true, timeout: PATIENCE };
    return this.cartOf(patience, request => mainApi.get("/loyalty/cart/view", this.readCart, request));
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

  /** What so many of a product cost a member, in dong; 0 where there is no price for members. */
  async calPriceFromQuantity({ barcode, price }: ECMProduct, count: number): Promise<number> {
    const total = await mainApi.post(
      "order2/calculate-member-price-info",
      () => ({ barcode, sitecode: currentStore.getCurrentStore().siteCode, count, price }),
      answer => answer.object("data").int("total", 0),
      { as: "secure", timeout: PATIENCE, retries: true },
    );
    return total ?? 0;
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

  private async cartOf(
    more: object,
    ask: (request: MainRequest<ResponseCart>) => Promise<ResponseCart | undefined>,
  ): Promise<ResponseCart> {
    const answer = await ask({
      query: storeOfCart,
      ofMember: true,
      refused: readRefusal,
      timeout: SAVING,
      ...more,
    });
    return answer ?? { status: "failed", message: "some_thing_wrong" };
  }

  private readonly readCart = (answer: JsonReader): ResponseCart => {
    this.listVoucherAll = VOUCHER_LISTS.flatMap(key => answer.wholeList(key, readVoucherLoyalty, []));
    return { status: "success", listProduct: answer.wholeList("listProduct", readCartLine, []) };
  };
}

function readRefusal(answer: JsonReader): ResponseCart {
  const message = answer.text("message");
  const limits =
    message === "unexpected_error_si_le" ? answer.wholeList("data", readErrorProduct) : undefined;
  return { status: "failed", message, limits };
}

export const ECMRepository = new ECMRepositoryClient();

const storeOfCart = () => ({ storeId: GlobalConfig.storeId });
