/*
 * Checks a cart before it is saved and gives the first reason to refuse it, or undefined. The
 * checks run from the products to the offers, gifts, weekly limits and vouchers, and a later one
 * is not reached once an earlier one finds something. The result holds a message and details,
 * which the cart routes pass on in their failure.
 */
import type { Language } from "../core/Devices";
import { describeProduct } from "../product/describeProduct";
import type { Product } from "../product/products";
import { gifts, weeklyLimits } from "../product/traits";
import { type Cart, type Line, OFFER, sum } from "./Cart";
import { findVoucherFault } from "./cartVouchers";
import { levelFor, levels, priceForOffers } from "./offers";

/** The key of why a cart is refused, or what is wrong with each of its vouchers, and what belongs to that. */
export interface Refusal {
  /**
   * A key as text, or a list of messages if vouchers of the programme fail.
   */
  message: unknown;
  [detail: string]: unknown;
}

interface Request {
  /**
   * What the store sells. It's empty for an unknown store.
   */
  sold: Product[];
  /** The level whose offers the shopper has seen. */
  levelId?: number;
  language: Language;
}

/** What is wrong with a cart. Who buys too little for an offer is only told that it's gone. */
export function findFault(
  { lines, vouchers }: Cart,
  { sold, levelId, language }: Request,
): Refusal | undefined {
  // Compares the objects themselves, so the list must hold the same product objects as the lines
  // do.
  if (lines.some(({ product }) => !sold.includes(product))) return { message: "unexpected_error_product" };
  return (
    findOfferFault(lines, levelId) ??
    lines.map(line => findGiftFault(line, language)).find(Boolean) ??
    findLimitFault(lines, language) ??
    findVoucherFault(lines, vouchers, language)
  );
}

function findOfferFault(lines: Line[], levelId?: number): Refusal | undefined {
  const offers = lines.filter(({ type }) => type === OFFER);
  if (offers.length === 0) return undefined;
  // A missing level fails as well, but only if the cart has offers.
  if (!levels.some(({ id }) => id === levelId)) return { message: "unexpected_error_pwp_level" };
  // Found from the cart as it is now, which may be another level than the one seen. If there is
  // none, no fault is told here, and describeCart sets clearPwp.
  const level = levelFor(priceForOffers(lines));
  const foreign = level && offers.find(({ product }) => !level.products.includes(product.id));
  // The limit holds for all offers together. With a limit of 1, two lines of one each are too
  // many, and the last is blamed.
  const tooMany = level && sum(offers, ({ count }) => count) > level.limit ? offers.at(-1) : undefined;
  const wrong = foreign ?? tooMany;
  return wrong && { message: "unexpected_error_pwp_detail", data: Number(wrong.product.barcode) };
}

function findGiftFault({ product, count, gifts: chosen }: Line, language: Language): Refusal | undefined {
  // An array stands for no gifts at all, so whatever was chosen is refused.
  const offered = describeProduct(product, language).gift;
  const refuse = (reason: string, id: number, stock = 0) => ({
    message: `unexpected_error_gift_${reason}`,
    items: { id, idParrent: product.id, countParrent: count, count: chosen.get(id) ?? 0, stock },
  });
  for (const [id, wanted] of chosen) {
    const gift = Array.isArray(offered) ? undefined : offered.list.find(gift => gift.id === id);
    // A gift that isn't offered is told with a stock of 0.
    if (!gift) return refuse("count", id);
    if (wanted > gift.stock) return refuse("stock", id, gift.stock);
  }
  // Adds up the different gifts of the line. A product without an entry allows none.
  const isTooMany = sum([...chosen.values()], count => count) > (gifts[product.id]?.most ?? 0);
  // The sum is over the limit, so at least one gift was chosen and the first can be named.
  return isTooMany ? refuse("giftUserMax", [...chosen.keys()][0]) : undefined;
}

const LIMIT_DAYS = 7;

/** A product counts as often as it stands there, at whatever price. */
function findLimitFault(lines: Line[], language: Language): Refusal | undefined {
  // The set gives a product one entry even if it stands there twice, as a flash sale and as an
  // offer: two and two count as four. Without a weekly limit the count is compared with itself and
  // passes.
  const tooMany = [...new Set(lines.map(({ product }) => product))]
    .map(product => ({
      product,
      count: sum(lines, line => (line.product === product ? line.count : 0)),
    }))
    .filter(({ product, count }) => count > (weeklyLimits[product.id] ?? count));
  if (tooMany.length === 0) return undefined;
  return {
    message: "unexpected_error_si_le",
    data: tooMany.map(({ product, count }) => ({
      name: product.name[language],
      barcode: Number(product.barcode),
      quantity: count,
      quantity_order: 0,
      limit: weeklyLimits[product.id],
      day: LIMIT_DAYS,
    })),
    cart: lines.map(({ product: { id, barcode }, count, type, schemeId }) => {
      // Has id_product and no gift, the form in which readLine takes back a line as it was told.
      return { id, id_product: id, barcode, count, type, schemeId };
    }),
  };
}
