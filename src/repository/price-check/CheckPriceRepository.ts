/*
 * Asks the back end what a barcode costs in the configured store, and hands in photos of products
 * that the chain doesn't sell. The detail and the price go through look, which posts the body from
 * describe and reads either a product or a known refusal. The promotion price takes the same body
 * without its language and reads a bare number.
 */
import { GlobalConfig } from "~/core/GlobalConfig";
import { mainApi } from "~/core/mainApi";
import { type CheckPriceConfig, readCheckPriceConfig } from "~/model/price-check/CheckPriceConfig";
import {
  type ProductCheckPrice,
  type Refusal,
  readProductCheckPrice,
  refusals,
} from "~/model/price-check/ProductCheckPrice";
import type { Position } from "~/platform/location";

const PATIENCE = 60_000;

/** Where the shopper stands. */
export interface Place {
  position?: Position;
  inStoreId?: number;
}

export const CheckPriceRepository = {
  getCheckPriceConfig(): Promise<CheckPriceConfig | undefined> {
    return mainApi.post(
      "/product/get-status-checkprice",
      undefined,
      answer => readCheckPriceConfig(answer.object("message")),
      { as: "json" },
    );
  },

  /** What a store sells under a code, for most products with its price. */
  checkPriceInformation(barcode: string, place: Place) {
    return look("/product/get-product-detail", barcode, place);
  },

  /** The same for a product whose detail has no price. */
  getProductPrice(barcode: string, place: Place) {
    return look("/product/get-product-price", barcode, place);
  },

  /** In dong; 0 where there is no promotion. */
  async getPromotionPrice(barcode: string, place: Place): Promise<number | undefined> {
    // The language stays out of this request; the rest of the body is what look sends.
    const { langId, ...body } = describe(barcode, place);
    // "45000" gives 45000. A text that isn't a number gives NaN, which || turns into 0.
    return mainApi.post(
      "/product/get-product-promotion-price",
      body,
      answer => Number(answer.object("message").text("price")) || 0,
      { timeout: PATIENCE },
    );
  },

  /** Shows the chain a product that it doesn't sell. False when the photo hasn't arrived. */
  async sendFeedBack(barcode: string, photo: Blob): Promise<boolean> {
    const body = new FormData();
    body.set("barcode", barcode);
    body.set("photo", photo, "photo.jpg");
    const isSent = await mainApi.post("/product/feedback-not-sell", body, () => true, {
      as: "form",
      timeout: PATIENCE,
    });
    return isSent ?? false;
  },
};

async function look(
  path: string,
  barcode: string,
  place: Place,
): Promise<ProductCheckPrice | Refusal | undefined> {
  return mainApi.post<ProductCheckPrice | Refusal>(
    path,
    describe(barcode, place),
    answer => readProductCheckPrice(answer.object("message")),
    {
      timeout: PATIENCE,
      // An answer is a refusal only with status 200 and a message that refusals knows; otherwise
      // this gives undefined.
      refused: (answer, status) => (status === 200 ? refusals[answer.text("message")] : undefined),
    },
  );
}

/**
 * Without a position lat and lng are empty texts, and without an inStoreId the word "null" is
 * sent. An inStoreId of 0 stays "0", because ?? replaces just null and undefined. The language is
 * 3 for "en" and 4 for any other code.
 */
const describe = (barCode: string, { position, inStoreId }: Place) => ({
  storeId: GlobalConfig.storeId,
  langId: GlobalConfig.languageCode === "en" ? 3 : 4,
  barCode,
  lat: position?.latitude ?? "",
  lng: position?.longitude ?? "",
  inStoreId: `${inStoreId ?? null}`,
  competitorName: null,
});
