import { GlobalConfig } from "~/core/GlobalConfig";
import { momentAtStore } from "~/core/storeTime";
import type { VoucherLoyalty } from "./VoucherLoyalty";

/** Whether the loyalty programme gives it. */
export const isOfProgramme = ({ vouchersType }: VoucherLoyalty) =>
  vouchersType === "Loyalty" || vouchersType === "FunderZuLoyalty";

export const isForShops = ({ o2o }: VoucherLoyalty) => o2o !== 0;

/** The logo of who gives it, or its own picture. */
export const pictureOf = (voucher: VoucherLoyalty) =>
  isOfProgramme(voucher) ? voucher.logo : voucher.thumbnail;

/** Until when it can be used. What points were exchanged for has an end of its own. */
export const expiryOf = ({ tokenInfo, endDate }: VoucherLoyalty) => tokenInfo?.validTo || endDate;

/** The moment of its end. One at midnight, or without a time, counts for all of the day that is shown as the last. */
export const momentOfEnd = (end: string) =>
  momentAtStore(end.replace(/^(\d+-\d+-\d+)(?:[ T]00:00(?::00(?:\.0+)?)?)?$/, "$1 23:59:59"));

/** Whether its time is over. */
export const isOver = (voucher: VoucherLoyalty) => momentOfEnd(expiryOf(voucher)) < Date.now();

/** What names it where it is used: to the till, or to the cart. */
export const codeOf = ({ tokenInfo, vllCode }: VoucherLoyalty) => tokenInfo?.token || vllCode;

/** Whether the member can't use it any more. */
export const isUsedUp = ({ used, limit, outOfPublish, vllCode }: VoucherLoyalty) =>
  used >= limit || outOfPublish || vllCode === "1";

/** Whether the member has used it as often as it can be. */
export const isUsed = ({ tokenInfo, used, limit }: VoucherLoyalty) =>
  tokenInfo ? tokenInfo.status === "USED" : used > 0 && used >= limit;

/** Whether two records are of the same voucher, though they come from different lists. */
export function checkEqual(one: VoucherLoyalty, other: VoucherLoyalty): boolean {
  const isSame = (keys: (keyof VoucherLoyalty)[]) => keys.every(key => one[key] === other[key]);
  if (!isSame(["vouchersType"])) return false;
  if (!isOfProgramme(other)) return isSame(["id", "title", "description", "vllCode", "discount"]);
  const isSameToken = one.tokenInfo?.token === other.tokenInfo?.token;
  return isSameToken && isSame(["campaignId", "discountAmount", "discount"]);
}

/** What it takes off, as a number or a percentage. */
export function valueText({ vouchersType, discount, discountAmount, percent }: VoucherLoyalty): string {
  if (vouchersType === "Delivery") return `${discount}`;
  if (vouchersType === "Voucher") return percent === 0 ? `${discount}` : `${percent}%`;
  return `${discountAmount || discount}`;
}

const CHANNELS: Record<number, string | undefined> = { 0: "Online", 1: "Online & Store" };

/** Where it can be used, in the words of the reports. */
const channelOf = ({ o2o }: VoucherLoyalty) => CHANNELS[o2o] ?? "Offline";

/** What the reports tell of a voucher. */
export const toTrackingJson = (voucher: VoucherLoyalty) => ({
  store_id: GlobalConfig.storeId,
  ...tracked(voucher),
});

/** The same with what it costs. */
export const toPointTrackingJson = (voucher: VoucherLoyalty) => ({
  store_id: GlobalConfig.storeId,
  point_spend: voucher.quillPoint,
  ...tracked(voucher),
});

/** The same with its brand. */
export const toBrandTrackingJson = (voucher: VoucherLoyalty) => ({
  store_id: GlobalConfig.storeId,
  voucher_brand: voucher.brands,
  ...tracked(voucher),
});

const tracked = (voucher: VoucherLoyalty) => ({
  voucher_name: voucher.name,
  voucher_channel: channelOf(voucher),
  voucher_id: voucher.id ?? voucher.campaignId,
  voucher_value: valueText(voucher),
});
