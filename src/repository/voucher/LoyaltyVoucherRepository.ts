import type { Answer } from "~/core/Answer";
import { currentStore } from "~/core/currentStore";
import type { JsonReader } from "~/core/JsonReader";
import { loyaltyApi } from "~/core/loyaltyApi";
import { hashBody } from "~/core/signature";
import { readSelectableVouchers, type SelectableVouchers } from "~/model/voucher/SelectableVouchers";
import { readVoucherListing, type VoucherListing } from "~/model/voucher/VoucherListing";
import { readVoucherLoyalty, type VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";

/** What a member wants to have for points. */
export interface Exchange {
  campaignId: number;
  campaignName: string;
  /** The price. */
  point: number;
  /** What a cash voucher is worth, in dong. Others have their own value. */
  discountAmount?: number;
  /** Proves that the member has confirmed it. What is free needs none. */
  ref?: string;
}

/** By which the vouchers for points are narrowed. */
export interface VoucherFilter {
  brands?: string[];
  categories?: string[];
  /** Of points, such as "0-20.000" and "Above 100.000". */
  range?: string[];
}

/** The vouchers of the loyalty programme. */
export const LoyaltyVoucherRepository = {
  /** What the current store offers. */
  campaignSearch(filter?: VoucherFilter): Promise<Answer<VoucherListing>> {
    const body = {
      sitecode: currentStore.getCurrentStore().siteCode,
      page: 1,
      pageSize: 1,
      categories: filter?.categories,
      brands: filter?.brands,
      ranges: filter?.range?.map(readRange),
      type: filter && POINT_VOUCHERS,
    };
    return loyaltyApi.post("campaign/search", body, (data, { json = data }) =>
      readVoucherListing(data, json),
    );
  },

  /** What the member has and can still use. */
  getCouponMyWallet(): Promise<Answer<VoucherLoyalty[]>> {
    const body = { sitecode: currentStore.getCurrentStore().siteCode, page: 1, pageSize: 1 };
    return loyaltyApi.post(
      "exchange-voucher/get-coupon",
      body,
      (data, { json, statusCode }) =>
        isNull(json, "data", statusCode) || isNull(data, "coupons", statusCode)
          ? []
          : data.list("coupons", voucher => readVoucherLoyalty(voucher)),
      { withSideCode: true },
    );
  },

  /** What the member has used, or not in time. */
  getCouponHistory(): Promise<Answer<VoucherLoyalty[]>> {
    return loyaltyApi.get(
      "exchange-voucher/get-coupon-history",
      (data, { json = data, statusCode }) =>
        isNull(json, "data", statusCode) ? [] : json.list("data", voucher => readVoucherLoyalty(voucher)),
      { withSideCode: true },
    );
  },

  /** What the member can use for the cart of the current store. */
  couponCheckout(): Promise<Answer<SelectableVouchers>> {
    const request = { withSideCode: true, textSearch: "" };
    return loyaltyApi.get("exchange-voucher/get-coupon-checkout", readSelectableVouchers, request);
  },

  /**
   * Turns points into a voucher. An exchange that is done stays so, even where its voucher can't be read: the data is
   * then null.
   */
  exchangeVoucher(accountId: string | undefined, exchange: Exchange): Promise<Answer<VoucherLoyalty | null>> {
    const { campaignId, campaignName, point, discountAmount = null, ref = null } = exchange;
    const signed = { ref, accountId: accountId ?? null, point: `${point}`, discountAmount };
    const body = {
      campaignId: `${campaignId}`,
      campaignName,
      storeId: `${currentStore.getCurrentStore().siteCode}`,
      point: signed.point,
      discountAmount,
      accountId: signed.accountId,
      ref,
      signature: hashBody(signed),
    };
    return loyaltyApi.post("exchange-voucher/create-coupon", body, (data, { succeeded }) => {
      if (!succeeded) throw new TypeError("the answer doesn't say that it is done");
      return readExchanged(data);
    });
  },
};

const POINT_VOUCHERS = 2;

/**
 * Who has no vouchers gets null in the place of a list. A failure must not read so: whether an exchange was made whose
 * answer got lost is told by them.
 */
const isNull = (json: JsonReader | undefined, key: string, statusCode = 0) =>
  json?.all[key] === null && statusCode < 400;

function readExchanged(data: JsonReader): VoucherLoyalty | null {
  try {
    const voucher = readVoucherLoyalty(data);
    return voucher.tokenInfo?.token ? voucher : null;
  } catch {
    return null;
  }
}

function readRange(range: string) {
  const plain = range.replaceAll(".", "");
  if (plain.startsWith("Above")) return { min: Number(plain.split(" ")[1]) };
  const [min, max] = plain.split("-").map(Number);
  return { min, max };
}
