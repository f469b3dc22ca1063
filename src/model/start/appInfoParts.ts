import { GlobalConfig } from "~/core/GlobalConfig";
import type { JsonReader } from "~/core/JsonReader";

/** A text that the back end gives in both languages. */
export interface BilingualText {
  vi: string;
  en: string;
}

/** The text in the app's language. */
export function titleOf(text: BilingualText): string {
  return GlobalConfig.languageCode === "en" ? text.en : text.vi;
}

export interface FloatingButtonConfig {
  visible: boolean;
  linkTo: string;
  linkToValue: string;
  extraValue: string;
  width: number;
  height: number;
  image: string;
}

export interface MemberPriceConfig {
  enable: boolean;
  linkTo: string;
  value: string;
  extraValue: string;
}

export interface ExtraSliderProduct {
  promotion: number;
  bestSale: number;
  extra2: number;
}

export interface VoucherZoneFnB {
  voucherBrand: number[];
  voucherZu: number[];
  voucherDelivery: number[];
}

export interface VoucherForNewCustomer {
  enable: boolean;
}

export interface LDPVoucher {
  coupon: string;
  button: string;
  disable: number;
}

/** The vouchers that a customer is given without asking. */
export interface MultiCoupons {
  coupons?: { type: string; value: number }[];
}

/** What the game page's button does. */
export interface GameCallBack {
  linkTo: string;
  value: string;
  extraValue: string;
  outOfGift: string;
}

/** How a member's invite link is made and shown. */
export interface InviteConfig {
  baseDeepLink: string;
  brandDomain: string;
  campaign: string;
  title: string;
  description: string;
  thumbnail: string;
  actionBtn: string;
  smallBanner: string;
  blockBanner: string;
  subTitle: string;
}

export const readBilingualText = (json: JsonReader): BilingualText => ({
  vi: json.text("vi"),
  en: json.text("en"),
});

export const readFloatingButton = (json: JsonReader): FloatingButtonConfig => ({
  visible: json.bool("visible"),
  linkTo: json.text("link_to"),
  linkToValue: json.text("link_to_value"),
  extraValue: json.text("extra_value"),
  width: json.int("width"),
  height: json.int("height"),
  image: json.text("image"),
});

export const readMemberPrice = (json: JsonReader): MemberPriceConfig => ({
  enable: json.value("enable") === 1,
  linkTo: json.text("link_to"),
  value: json.text("value"),
  extraValue: json.text("extra_value"),
});

export const readExtraSliderProduct = (json: JsonReader): ExtraSliderProduct => ({
  promotion: json.int("promotion"),
  bestSale: json.int("best_sale"),
  extra2: json.int("extra_2"),
});

export const readVoucherZone = (json: JsonReader): VoucherZoneFnB => ({
  voucherBrand: json.ints("voucher_brand", []),
  voucherZu: json.ints("voucher_zu", []),
  voucherDelivery: json.ints("voucher_delivery", []),
});

export const readVoucherForNewCustomer = (json: JsonReader): VoucherForNewCustomer => ({
  enable: json.value("enable") === 1,
});

export const readLdpVoucher = (json: JsonReader): LDPVoucher => ({
  coupon: json.text("coupon"),
  button: json.text("button"),
  disable: json.int("disable"),
});

export const readMultiCoupons = (json: JsonReader): MultiCoupons => ({
  coupons: json.list("coupons", it => ({ type: it.text("type"), value: it.int("value") }), undefined),
});

export const readGameCallBack = (json: JsonReader): GameCallBack => ({
  linkTo: json.text("link_to", "0"),
  value: json.text("value", "0"),
  extraValue: json.text("extra_value", "0"),
  outOfGift: json.text("out_of_gift", ""),
});

export const readInviteConfig = (json: JsonReader): InviteConfig => ({
  baseDeepLink: json.text("baseDeepLink"),
  brandDomain: json.text("brandDomain"),
  campaign: json.text("campaign"),
  title: json.text("title"),
  description: json.text("description"),
  thumbnail: json.text("thumbnail"),
  actionBtn: json.text("action_btn"),
  smallBanner: json.text("small_banner", ""),
  blockBanner: json.text("block_banner", ""),
  subTitle: json.text("sub_title", ""),
});
