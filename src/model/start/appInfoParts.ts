import { GlobalConfig } from "~/core/GlobalConfig";
import type { JsonReader } from "~/core/JsonReader";

/** The text in the app's language. */
export function titleOf(text: BilingualText): string {
  return GlobalConfig.languageCode === "en" ? text.en : text.vi;
}

/** The same for what has a name in each. */
export const nameOf = ({ nameVi, nameEn }: { nameVi: string; nameEn: string }) =>
  titleOf({ vi: nameVi, en: nameEn });

/** A text that the back end gives in both languages. */
export type BilingualText = ReturnType<typeof readBilingualText>;
export const readBilingualText = (json: JsonReader) => ({
  vi: json.text("vi"),
  en: json.text("en"),
});

/** The same under a key for each language, of which the English one may be missing. */
export const readTextPair = (json: JsonReader, key: string): BilingualText => {
  const vi = json.text(key, "");
  return { vi, en: json.text(`${key}_en`, undefined) ?? vi };
};

export type FloatingButtonConfig = ReturnType<typeof readFloatingButton>;
export const readFloatingButton = (json: JsonReader) => ({
  visible: json.bool("visible"),
  linkTo: json.text("link_to"),
  linkToValue: json.text("link_to_value"),
  extraValue: json.text("extra_value"),
  width: json.int("width"),
  height: json.int("height"),
  image: json.text("image"),
});

export type MemberPriceConfig = ReturnType<typeof readMemberPrice>;
export const readMemberPrice = (json: JsonReader) => ({
  enable: json.value("enable") === 1,
  linkTo: json.text("link_to"),
  value: json.text("value"),
  extraValue: json.text("extra_value"),
});

export type ExtraSliderProduct = ReturnType<typeof readExtraSliderProduct>;
export const readExtraSliderProduct = (json: JsonReader) => ({
  promotion: json.int("promotion"),
  bestSale: json.int("best_sale"),
  extra2: json.int("extra_2"),
});

export type VoucherZoneFnB = ReturnType<typeof readVoucherZone>;
export const readVoucherZone = (json: JsonReader) => ({
  voucherBrand: json.ints("voucher_brand", []),
  voucherZu: json.ints("voucher_zu", []),
  voucherDelivery: json.ints("voucher_delivery", []),
});

export type VoucherForNewCustomer = ReturnType<typeof readVoucherForNewCustomer>;
export const readVoucherForNewCustomer = (json: JsonReader) => ({
  enable: json.value("enable") === 1,
});

export type LDPVoucher = ReturnType<typeof readLdpVoucher>;
export const readLdpVoucher = (json: JsonReader) => ({
  coupon: json.text("coupon"),
  button: json.text("button"),
  disable: json.int("disable"),
});

/** The vouchers that a customer is given without asking. */
export type MultiCoupons = ReturnType<typeof readMultiCoupons>;
export const readMultiCoupons = (json: JsonReader) => ({
  coupons: json.list("coupons", it => ({ type: it.text("type"), value: it.int("value") }), undefined),
});

/** What the game page's button does. */
export type GameCallBack = ReturnType<typeof readGameCallBack>;
export const readGameCallBack = (json: JsonReader) => ({
  linkTo: json.text("link_to", "0"),
  value: json.text("value", "0"),
  extraValue: json.text("extra_value", "0"),
  outOfGift: json.text("out_of_gift", ""),
});

/** How a member's invite link is made and shown. */
export type InviteConfig = ReturnType<typeof readInviteConfig>;
export const readInviteConfig = (json: JsonReader) => ({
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
