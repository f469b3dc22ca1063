import type { PWPItem } from "~/model/cart/PWPItem";
import type { CartAnswer } from "~/model/cart/ResponseCart";
import { type ECMProduct, ProductType } from "~/model/product/ECMProduct";

/** The first level that the cart hasn't reached. */
export function nextLevel({ pwpItems, totalPricePwp }: CartAnswer): PWPItem | undefined {
  return pwpItems.find(({ priceCart }) => totalPricePwp < priceCart);
}

/** How many more of a level's products a cart can have. */
export function offersLeft({ limitTotal }: PWPItem, lines: ECMProduct[]): number {
  const offers = lines.filter(({ type }) => type === ProductType.pwp);
  return Math.max(0, limitTotal - offers.reduce((sum, { count }) => sum + count, 0));
}

/** Where a level's mark stands on the bar, in percent: as far from the next as from the last, which keeps off the end. */
const markOf = (place: number, count: number) => ((place + 1) / count) * 90;

/** How far the cart has come towards the last level, in percent. It only grows with the cart. */
export function progressOf({ pwpItems, totalPricePwp }: CartAnswer): number {
  const next = pwpItems.findIndex(({ priceCart }) => totalPricePwp < priceCart);
  if (next === -1) return 100;
  const [from, start] =
    next === 0 ? [0, 0] : [pwpItems[next - 1].priceCart, markOf(next - 1, pwpItems.length)];
  const end = markOf(next, pwpItems.length);
  return start + ((totalPricePwp - from) / (pwpItems[next].priceCart - from)) * (end - start);
}
