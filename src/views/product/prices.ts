import { GlobalConfig } from "~/core/GlobalConfig";
import { dong, generateQuestionPrice } from "~/locale/format";
import { type FlashSaleScheme, RUNNING } from "~/model/flash-sale/FlashSaleScheme";
import { type ECMProduct, ProductType } from "~/model/product/ECMProduct";
import {
  hasFlashSalePromotion,
  hasPromotion,
  isCardMember,
  percentOff,
  priceOf,
} from "~/model/product/productFacts";

/** What a product costs, and the price that is struck through beside it. */
export interface Prices {
  now: string;
  before?: number;
}

/** A flash sale that a product is seen in. Its price is kept secret until it starts. */
export type Sale = Pick<FlashSaleScheme, "type">;

/** What everybody else pays, for who pays less as a member. */
function priceOfOthers({ price, memberPrice }: ECMProduct, sale?: Sale): number | undefined {
  return !isSecret(sale) && isCardMember() && memberPrice > 0 && price > 0 ? price : undefined;
}

export function tilePrices(product: ECMProduct, sale?: Sale): Prices {
  const before = hasPromotion(product) ? product.promotionPrice : priceOfOthers(product, sale);
  return { now: dong(priceOf(product)), before };
}

/** What the shopper saves by it: "-12.5%". */
export function savingOf(product: ECMProduct): string | undefined {
  const { before } = tilePrices(product);
  return before === undefined ? undefined : `-${percentOff(before, priceOf(product))}%`;
}

/** What a flash sale takes off: "-33.3%". Until it starts, only how many digits that has: "-xx%". */
export function saleSavingOf(product: ECMProduct, sale: Sale): string | undefined {
  const { priceNormal, price } = product;
  if (!hasFlashSalePromotion(product)) return undefined;
  const percent = percentOff(priceNormal, price);
  if (!isSecret(sale)) return `-${percent}%`;
  return Number(percent) >= 10 ? "-xx%" : "-x%";
}

/** The prices in the sheets, in which a product is put into the cart. */
export function sheetPrices(product: ECMProduct, sale?: Sale): Prices {
  const { type, priceNormal, promotionPrice } = product;
  const others = priceOfOthers(product, sale);
  if (sale) return { now: salePrice(product, sale), before: priceNormal > 0 ? priceNormal : others };
  const now = dong(priceOf(product));
  if (type === ProductType.normal && hasPromotion(product)) return { now, before: promotionPrice };
  if (type === ProductType.flashSale && hasFlashSalePromotion(product)) return { now, before: priceNormal };
  return { now, before: others };
}

/** The prices on the product's own page. */
export function pagePrices(product: ECMProduct, sale?: Sale): Prices {
  const { type, priceNormal, promotionPrice, memberPrice } = product;
  const now = sale ? salePrice(product, sale) : dong(priceOf(product));
  if (memberPrice >= 1) return { now, before: tilePrices(product, sale).before };
  if (sale) return { now, before: priceNormal > 0 ? priceNormal : undefined };
  if (type === ProductType.flashSale && hasFlashSalePromotion(product)) return { now, before: priceNormal };
  const isOffer = type === ProductType.normal || type === ProductType.pwp;
  return { now, before: isOffer && hasPromotion(product) ? promotionPrice : undefined };
}

const isSecret = (sale?: Sale) => sale !== undefined && sale.type !== RUNNING;

function salePrice(product: ECMProduct, sale: Sale): string {
  const isOwn = priceOf(product) !== product.price;
  if (isOwn || !isSecret(sale)) return dong(priceOf(product));
  return generateQuestionPrice(product.price, GlobalConfig.appInfo?.flashSaleSecretPrice);
}
