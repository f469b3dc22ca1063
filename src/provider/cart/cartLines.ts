import type { PWPItem } from "~/model/cart/PWPItem";
import type { ErrorProduct } from "~/model/cart/ResponseCart";
import { type ECMProduct, ProductType } from "~/model/product/ECMProduct";
import type { GiftResponse } from "~/model/product/GiftResponse";

type Lines = readonly ECMProduct[];
/** What tells a line from the others of its cart. */
export type Identity = Pick<ECMProduct, "id" | "type">;

/** A product can stand in the cart twice: as it is, and at a price of its own. */
export const isSame = (a: Identity, b: Identity) => a.id === b.id && a.type === b.type;

/** The types that are prices of their own, beside which the product itself can stand. */
const ownPrices = [ProductType.pwp, ProductType.memberPrice];

/** Where a line stands in the cart, or -1. */
export const placeOf = (lines: readonly Identity[], line: Identity) =>
  lines.findIndex(other => isSame(other, line));

/** The line that a tile counts: its product's own, or one that holds the product as another type. */
export function findLine(lines: Lines, product: ECMProduct): ECMProduct | undefined {
  const own = lines[placeOf(lines, product)];
  return own || ownPrices.includes(product.type) ? own : lines.find(line => line.id === product.id);
}

/** The types as which one and the same line can stand there, one after the other. */
const changing = [ProductType.normal, ProductType.flashSale];

/** All that a line can have become since: it takes the price of a flash sale when more is added from there. */
export const identitiesOf = ({ id, type }: Identity): Identity[] =>
  changing.includes(type) ? changing.map(type => ({ id, type })) : [{ id, type }];

/** Whether a product comes from a flash sale that its line knows nothing of. */
export const isOnOtherSale = (line: ECMProduct, { type, schemeId }: ECMProduct): boolean =>
  changing.includes(line.type) && type === ProductType.flashSale && schemeId !== line.schemeId;

/** The cart with a product of a flash sale in the place of a line that isn't of that sale. */
export function withSaleOf(lines: Lines, line: ECMProduct, product: ECMProduct, count: number): ECMProduct[] {
  return lines.with(lines.indexOf(line), { ...product, count, subTotal: 0, gift: line.gift });
}

/** The cart with so many of a product; a new one stands at a place, or last. None of it takes its line away. */
export function withCount(lines: Lines, product: ECMProduct, count: number, place?: number): ECMProduct[] {
  // What the back end has worked out for another number holds no longer.
  const subTotal = count === product.count ? product.subTotal : 0;
  return withLine(lines, { ...product, count, subTotal }, place);
}

/** The cart with a line as it is here: its number, and the gifts that are chosen with it. */
export function withLine(lines: Lines, line: ECMProduct, place = lines.length): ECMProduct[] {
  if (line.count <= 0) return lines.filter(other => !isSame(other, line));
  const before = lines[placeOf(lines, line)];
  if (!before) return lines.toSpliced(place, 0, line);
  const { count, subTotal } = line.count === before.count ? before : line;
  const sold = isOnOtherSale(before, line) ? line : before;
  const changed = { ...sold, count, subTotal, gift: withChoice(before.gift, line.gift) };
  return lines.map(other => (other === before ? changed : other));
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
type OrderedLine = Identity & Pick<ECMProduct, "count">;

/** The cart without what was ordered of it. */
export function withoutOrdered(lines: Lines, ordered: readonly OrderedLine[]): ECMProduct[] {
  return ordered.reduce(
    (cart, line) => {
      const left =
        cart.find(other => isSame(other, line)) ??
        cart.find(other => placeOf(identitiesOf(line), other) !== -1);
      return left ? withCount(cart, left, left.count - line.count) : cart;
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
    (cart, line) => withCount(cart, line, Math.min(line.count, allowedOf(line))),
    lines,
  );
}
