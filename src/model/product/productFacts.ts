import { GlobalConfig } from "~/core/GlobalConfig";
import { settings } from "~/core/settings";
import { type ECMProduct, ProductType } from "./ECMProduct";
import type { Gift, GiftResponse } from "./GiftResponse";

/** What can be told from a product, the same everywhere. */

const ADULTS_ONLY = 1;

/** Whether the shopper must be over 18 to see and to buy it. */
export const isAdultsOnly = ({ warningMessageID }: ECMProduct) => warningMessageID === ADULTS_ONLY;

export function hasPromotion({ price, promotionPrice = 0 }: ECMProduct): boolean {
  return promotionPrice > 0 && promotionPrice > price;
}

export function hasFlashSalePromotion({ price, priceNormal }: ECMProduct): boolean {
  return priceNormal > 0 && priceNormal > price;
}

/** The way from one price down to another: "12.5". */
export const percentOff = (before: number, now: number) => (100 - (now / before) * 100).toFixed(1);

/** Whether the stock limits how many can be ordered. */
export function isStockLimited({ skipStock, forceInstantDelivery, type }: ECMProduct): boolean {
  return skipStock === 0 || forceInstantDelivery || type === ProductType.quickCommerce;
}

/** Whether the shopper holds a points card, and so buys at member prices. */
export const isCardMember = () => GlobalConfig.userInfoLoyalty?.isCardHolder === true;

/** What the shopper pays for one. */
export function priceOf({ price, memberPrice }: ECMProduct): number {
  return isCardMember() && memberPrice >= 1 ? memberPrice : price;
}

/** What the chosen gifts of an offer cost. */
export const giftTotal = (gift?: GiftResponse) =>
  (gift?.list ?? []).reduce((sum, { price, count }) => sum + price * Math.max(count, 0), 0);

/**
 * What a line of the cart costs without its gifts. Members pay what the back end has worked out, or until it has the
 * member price of one times the number.
 */
export function productTotal(line: ECMProduct): number {
  const isAtMemberPrice = line.memberPrice >= 1 && isCardMember();
  return (isAtMemberPrice && line.subTotal) || priceOf(line) * line.count;
}

/** The same with its gifts. */
export const lineTotal = (line: ECMProduct) => productTotal(line) + giftTotal(line.gift);

/** Whether the price of one doesn't hold for a line, because it falls with the quantity. */
export const isPricedByQuantity = (line: ECMProduct) => productTotal(line) !== priceOf(line) * line.count;

/** Whether an offer is a single gift that costs nothing: there is nothing to choose. */
export const isUniqueAndFree = ({ list }: GiftResponse) => list.length === 1 && list[0].price === 0;

/** The gifts that come with a line of the cart. One that costs nothing and is the only one comes by itself. */
export function giftsOf(gift?: GiftResponse): Gift[] {
  if (!gift) return [];
  if (isUniqueAndFree(gift) && gift.numGif > 0) return [{ ...gift.list[0], count: gift.numGif }];
  return gift.list.filter(({ count }) => count > 0);
}

/** How many more gifts of an offer the member may choose. */
export function maxGiftCanReceive({ list, numGif }: GiftResponse): number {
  return Math.max(0, numGif - list.reduce((sum, { count }) => sum + Math.max(count, 0), 0));
}

/** What the cart sells a product as. Where members have a price of their own, a flash sale has no other. */
export const typeInCart = ({ type, activeMemberPrice }: ECMProduct) =>
  type === ProductType.flashSale && activeMemberPrice === 1 ? ProductType.normal : type;

/** Whether a price for members counts for it, which the back end works out for each quantity. */
export function hasMemberPrice({ activeMemberPrice, type }: ECMProduct): boolean {
  return activeMemberPrice === 1 || type === ProductType.memberPrice;
}

/** The address of its picture; empty where it has none. */
export const getThumbnail = (product: ECMProduct) => picturesOf(product)[0] ?? "";

function picturesOf({ thumbnails, thumbnail }: ECMProduct): string[] {
  const addresses = thumbnails.filter(Boolean).map(address => {
    return address.includes("http") ? address : `${settings.imageEndpoint}/${address.replace(/^\/+/, "")}`;
  });
  return addresses.length > 0 ? addresses : thumbnail.trim() ? [thumbnail] : [];
}

export interface GalleryEntry {
  image: string;
  /** The address of the video that the picture stands for. */
  video?: string;
}

/**
 * What the product's page shows of it: its videos, each with a picture of the product, then all pictures. Without any
 * picture one video is left.
 */
export function galleryOf(product: ECMProduct): GalleryEntry[] {
  const images = picturesOf(product);
  const videos = product.videoUrl
    .slice(0, Math.max(images.length, 1))
    .map((video, i) => ({ image: images[i] ?? "", video }));
  return [...videos, ...images.map(image => ({ image }))];
}

/** What names the product in the events of the shop's pages. */
export const eventOf = ({ id, name, barcode, price }: ECMProduct) => ({ id, name, barcode, price });
