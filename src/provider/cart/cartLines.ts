import type { PWPItem } from "~/model/cart/PWPItem";
import type { ErrorProduct } from "~/model/cart/ResponseCart";
import { type ECMProduct, ProductType } from "~/model/product/ECMProduct";
import type { GiftResponse } from "~/model/product/GiftResponse";
import { typeInCart } from "~/model/product/productFacts";

type Lines = readonly ECMProduct[];
/** What tells a line from the others of its cart. */
export type Identity = Pick<ECMProduct, "id" | "type">;

/** The types that are prices of their own, beside which the product itself can stand. */
const ownPrices = [ProductType.pwp, ProductType.memberPrice];

/** The types as which one line can stand there: it takes the price of a flash sale when more is added from there. */
const changing = [ProductType.normal, ProductType.flashSale];

const isSame = (a: Identity, b: Identity) => a.id === b.id && a.type === b.type;

/**
 * Where a cart has a line, or -1. That of another cart, an order or a tile stands among others there. A product that is
 * here as it is, and there from a flash sale, is still the same line, unless the others have both.
 */
export function placeOf(lines: readonly Identity[], line: Identity, others = lines): number {
  const own = lines.findIndex(other => isSame(other, line));
  if (own !== -1 || !changing.includes(line.type)) return own;
  const isOther = (one: Identity) => others.some(other => isSame(other, one));
  return lines.findIndex(one => one.id === line.id && changing.includes(one.type) && !isOther(one));
}

/** The line that a tile counts: its product's own, or one that holds the product as another type. */
export function findLine(lines: Lines, product: Identity): ECMProduct | undefined {
  const own = lines[placeOf(lines, product, [])];
  return own || ownPrices.includes(product.type) ? own : lines.find(line => line.id === product.id);
}

/**
 * The cart with a line as it is here: its number, and the gifts that are chosen with it. It takes the place of the one
 * there, or a new one. None of it leaves no line.
 */
export function withLine(
  lines: Lines,
  line: ECMProduct,
  { there = placeOf(lines, line), place = lines.length } = {},
): ECMProduct[] {
  if (line.count <= 0) return lines.filter((_, i) => i !== there);
  if (there === -1) return lines.toSpliced(place, 0, line);
  const before = lines[there];
  // What the shopper was shown for it counts for all of it.
  const isFromOtherSale = typeInCart(line) === ProductType.flashSale && line.schemeId !== before.schemeId;
  const sold = isFromOtherSale && changing.includes(before.type) ? line : before;
  const { count } = line;
  // What the back end has worked out for another number holds no longer.
  const subTotal = count === before.count ? before.subTotal : 0;
  return lines.with(there, { ...sold, count, subTotal, gift: withChoice(before.gift, line.gift) });
}

/** The cart with so many of a product as are chosen on its tile, or put back among the lines where it stood. */
export function withProduct(lines: Lines, product: ECMProduct, among?: Lines): ECMProduct[] {
  const line = among ? lines[placeOf(lines, product, among)] : findLine(lines, product);
  const gift = line ? line.gift : product.gift;
  const place = among && placeOf(among, product);
  return withLine(lines, { ...product, gift }, { there: line ? lines.indexOf(line) : -1, place });
}

/** An offer of gifts, with the ones that are chosen in another copy of it. */
function withChoice(offer?: GiftResponse, chosen?: GiftResponse): GiftResponse | undefined {
  if (!offer || !chosen) return offer;
  const countOf = (id: number) => chosen.list.find(gift => gift.id === id)?.count ?? 0;
  return { ...offer, list: offer.list.map(gift => ({ ...gift, count: countOf(gift.id) })) };
}

/** The cart without what is only sold to who buys enough else. */
export const withoutOffers = (lines: Lines) => lines.filter(({ type }) => type !== ProductType.pwp);

/** What an order remembers of a line. */
export type OrderedLine = Identity & Pick<ECMProduct, "count">;

/** The cart without what was ordered of it. A line that has fewer has lost them already. */
export function withoutOrdered(lines: Lines, ordered: readonly OrderedLine[]): ECMProduct[] {
  return ordered.reduce<ECMProduct[]>(
    (left, line) => {
      const there = placeOf(left, line, ordered);
      const count = (left[there]?.count ?? 0) - line.count;
      return count < 0 ? left : withLine(left, { ...left[there], count }, { there });
    },
    [...lines],
  );
}

/** The cart with the offers of a level in the place of other levels' offers of the same products. */
export function withOffersOf(lines: Lines, level?: PWPItem): ECMProduct[] {
  return lines.map(line => {
    const offer = level?.listproduct.find(({ barcode }) => barcode === line.barcode);
    const isOther = line.type === ProductType.pwp && offer && offer.id !== line.id;
    return isOther ? { ...offer, count: line.count } : line;
  });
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
    (cart, line) => withLine(cart, { ...line, count: Math.min(line.count, allowedOf(line)) }),
    lines,
  );
}
