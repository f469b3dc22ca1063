import type { ErrorProduct } from "~/model/cart/ResponseCart";
import { type ECMProduct, ProductType } from "~/model/product/ECMProduct";

type Lines = readonly ECMProduct[];

/** A product can stand in the cart twice: as it is, and at a price of its own. */
const isSame = (a: ECMProduct, b: ECMProduct) => a.id === b.id && a.type === b.type;

/** The line of a product. A tile may show one whose line the back end has given another type. */
export function findLine(lines: Lines, product: ECMProduct): ECMProduct | undefined {
  return lines.find(line => isSame(line, product)) ?? lines.find(line => line.id === product.id);
}

/** The cart with so many of a product; a new one stands last, and nothing of it takes its line away. */
export function withCount(lines: Lines, product: ECMProduct, count: number): ECMProduct[] {
  if (count <= 0) return lines.filter(line => !isSame(line, product));
  // What the back end has worked out for the line holds no longer.
  const change = { count, subTotal: 0 };
  if (!lines.some(line => isSame(line, product))) return [...lines, { ...product, ...change }];
  return lines.map(line => (isSame(line, product) ? { ...line, ...change } : line));
}

const countIn = (lines: Lines, product: ECMProduct) => lines.find(line => isSame(line, product))?.count ?? 0;

/** The lines of which one cart has more than the other. */
export function changesBetween(before: Lines, after: Lines): ECMProduct[] {
  return [...before, ...after].filter(line => countIn(before, line) !== countIn(after, line));
}

/** Makes to a cart what changes lie between two others. */
export function withChanges(lines: Lines, before: Lines, after: Lines): ECMProduct[] {
  return changesBetween(before, after).reduce<ECMProduct[]>(
    (cart, line) => withCount(cart, line, countIn(after, line)),
    [...lines],
  );
}

/** Lowers a cart to what may be bought. */
export function withinLimits(lines: Lines, limits: ErrorProduct[]): ECMProduct[] {
  return limits.reduce<ECMProduct[]>(withinLimit, [...lines]);
}

/** A product can stand there twice. What is over its limit then loses the price of the flash sale altogether. */
function withinLimit(lines: ECMProduct[], { barcode, allowed }: ErrorProduct): ECMProduct[] {
  const ofProduct = lines.filter(line => line.barcode === barcode);
  const isOnSale = ({ type }: ECMProduct) => type === ProductType.flashSale;
  const onSale = ofProduct.filter(isOnSale).reduce((sum, { count }) => sum + count, 0);
  const staysOnSale = allowed >= onSale;

  const allowedOf = (line: ECMProduct) => {
    if (ofProduct.length === 1) return allowed;
    if (isOnSale(line)) return staysOnSale ? line.count : 0;
    return staysOnSale ? allowed - onSale : allowed;
  };
  return ofProduct.reduce(
    (cart, line) => withCount(cart, line, Math.min(line.count, allowedOf(line))),
    lines,
  );
}
