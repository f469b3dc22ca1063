import type { ErrorProduct } from "~/model/cart/ResponseCart";
import { type ECMProduct, ProductType } from "~/model/product/ECMProduct";
import type { GiftResponse } from "~/model/product/GiftResponse";

type Lines = readonly ECMProduct[];
type Identity = Pick<ECMProduct, "id" | "type">;

/** A product can stand in the cart twice: as it is, and at a price of its own. */
const isSame = (a: Identity, b: Identity) => a.id === b.id && a.type === b.type;

/** The line of a product. A tile may show one whose line the back end has given another type. */
export function findLine(lines: Lines, product: ECMProduct): ECMProduct | undefined {
  const own = lines.find(line => isSame(line, product));
  return own || product.type === ProductType.memberPrice ? own : lines.find(line => line.id === product.id);
}

/** The cart with so many of a product; a new one stands at a place, or last. None of it takes its line away. */
export function withCount(lines: Lines, product: ECMProduct, count: number, place?: number): ECMProduct[] {
  return withLine(lines, { ...product, count }, place);
}

/** The cart with a line as it is here: its number, and the gifts that are chosen with it. */
function withLine(lines: Lines, { count, gift, ...product }: ECMProduct, place = lines.length): ECMProduct[] {
  const isIt = (line: ECMProduct) => isSame(line, product);
  if (count <= 0) return lines.filter(line => !isIt(line));
  // What the back end has worked out for the line holds no longer.
  const change = { count, subTotal: 0 };
  if (!lines.some(isIt)) return lines.toSpliced(place, 0, { ...product, gift, ...change });
  return lines.map(line => (isIt(line) ? { ...line, ...change, gift: withChoice(line.gift, gift) } : line));
}

/** An offer of gifts, with the ones that are chosen in another copy of it. */
function withChoice(offer?: GiftResponse, chosen?: GiftResponse): GiftResponse | undefined {
  if (!offer || !chosen) return offer;
  const countOf = (id: number) => chosen.list.find(gift => gift.id === id)?.count ?? 0;
  return { ...offer, list: offer.list.map(gift => ({ ...gift, count: countOf(gift.id) })) };
}

/** The cart with the gifts that are chosen in another one. */
export function withGiftsOf(lines: Lines, others: Lines): ECMProduct[] {
  return lines.map(line => {
    const other = others.find(other => isSame(other, line));
    return { ...line, gift: withChoice(line.gift, other?.gift ?? NOTHING) };
  });
}

const NOTHING = { list: [] } as unknown as GiftResponse;

/** What the shopper has ordered of a product. */
function orderOf(lines: Lines, product: ECMProduct): string {
  const line = lines.find(line => isSame(line, product));
  return line ? [line.count, ...(line.gift?.list ?? []).map(({ count }) => count)].join() : "";
}

/** The products that are ordered otherwise in one cart than in the other. */
export function changesBetween(before: Lines, after: Lines): ECMProduct[] {
  return [...before, ...after].filter(line => orderOf(before, line) !== orderOf(after, line));
}

/** Makes to a cart what changes lie between two others. */
export function withChanges(lines: Lines, before: Lines, after: Lines): ECMProduct[] {
  return changesBetween(before, after).reduce<ECMProduct[]>(
    (cart, changed) => {
      const place = after.findIndex(line => isSame(line, changed));
      return withLine(cart, after[place] ?? { ...changed, count: 0 }, place);
    },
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
