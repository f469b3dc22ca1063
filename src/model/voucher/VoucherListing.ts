import type { JsonReader } from "~/core/JsonReader";
import { readVoucherLoyalty, type VoucherLoyalty } from "./VoucherLoyalty";
import { isOver } from "./voucherFacts";

/** What the loyalty programme offers in a store: vouchers that cost nothing, in groups, and those for points. */
export type VoucherListing = ReturnType<typeof readVoucherListing>;
export const readVoucherListing = (data: JsonReader, message: JsonReader) => {
  const collect = data.object("collectVouchers");
  const readGroupOf = (key: string) => readGroup(collect.object(key, undefined));
  return {
    delivery: readGroupOf("delivery"),
    brands: readGroupOf("brands"),
    discount: readGroupOf("discount"),
    pointVouchers: readOffered(data, "pointVouchers"),
    /** By which the vouchers of the brands can be narrowed. */
    collectionBrands: message.object("brands").list("collectionBrands", readFilterBrand, []),
  };
};

/** Vouchers of one kind under a title. */
export type VoucherGroup = ReturnType<typeof readGroup>;
const readGroup = (json: JsonReader | undefined) => ({
  nameVi: json?.text("nameVi", "") ?? "",
  nameEn: json?.text("nameEn", "") ?? "",
  vouchers: (json ? readOffered(json, "data") : []).sort((one, other) => compare(one.endDate, other.endDate)),
});

const readOffered = (json: JsonReader, key: string) =>
  json.list(key, voucher => readVoucherLoyalty(voucher), []).filter(isOffered);

/** Nobody needs one whose time is over. The shop takes back a voucher of its own by hiding it. */
const isOffered = (voucher: VoucherLoyalty) =>
  !isOver(voucher) && (voucher.campaignId !== 0 || voucher.display !== 0 || voucher.disabled === 0);

/** For texts that are dates as they are written. */
export const compare = (one: string, other: string) => (one === other ? 0 : one < other ? -1 : 1);

export type FilterBrandItem = ReturnType<typeof readFilterBrand>;
export const readFilterBrand = (json: JsonReader) => ({
  brand: json.text("brand", ""),
  logo: json.text("logo", ""),
});
