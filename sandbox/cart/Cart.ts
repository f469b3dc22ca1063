import { BadRequest } from "../core/refuse";
import { findProduct } from "../product/describeProduct";
import type { Product } from "../product/products";
import { stocks } from "../product/traits";
import type { CartVouchers } from "./cartVouchers";

/** The types of a line. A product can stand in a cart once as each. */
export const FLASH_SALE = 1;
/** For who buys enough else. */
export const OFFER = 2;

/** So many of a product, as it is sold in a flash sale, to members, or as it is. */
export interface Line {
  product: Product;
  count: number;
  type: number;
  schemeId: number;
  /** How many of each gift the member has chosen. */
  gifts: Map<number, number>;
}

export interface Cart {
  lines: Line[];
  vouchers: CartVouchers;
}

export function readLine(line: unknown): Line {
  const { id, id_product, barcode, count, type, schemeId, gift } = line as Record<string, unknown>;
  const product = typeof id === "number" ? findProduct(id) : undefined;
  const isCount = typeof count === "number" && Number.isInteger(count) && count > 0;
  if (!product || product.barcode !== barcode || !isCount) throw new BadRequest("listProduct_invalid");
  if (typeof type !== "number" || typeof schemeId !== "number") throw new BadRequest("listProduct_invalid");
  // A line of a cart that wasn't shown comes back as it was told, which is without gifts.
  const isAsTold = id_product === id && gift === undefined;
  const isNew = id_product === undefined && gift !== undefined;
  if (!isAsTold && !isNew) throw new BadRequest("listProduct_invalid");
  const chosen = Array.isArray(gift) ? (gift as { id: number; count: number }[]) : [];
  return { product, count, type, schemeId, gifts: new Map(chosen.map(({ id, count }) => [id, count])) };
}

export const sum = <T>(things: T[], count: (thing: T) => number) =>
  things.reduce((sum, thing) => sum + count(thing), 0);

/** What counts towards the vouchers: what the store has of it. */
export const priceOf = (lines: Line[]) =>
  sum(lines, ({ product, count, type }) =>
    type === OFFER ? 0 : product.price * Math.min(count, stocks[product.id] ?? count),
  );
