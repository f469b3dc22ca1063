import type { Cart } from "~/model/cart/ResponseCart";
import type { ECMProduct } from "~/model/product/ECMProduct";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { checkEqual } from "~/model/voucher/voucherFacts";
import { type Identity, placeOf, withLine } from "./cartLines";

type Lines = readonly ECMProduct[];

/** A cart as far as it is known. What isn't differs from every other cart: whatever that says of it is a change. */
export interface KnownCart {
  lines: Lines;
  /** The products of which nobody knows how many it has, if any. */
  unknown?: readonly Identity[];
  /** None where nobody knows which it has. */
  vouchers?: readonly VoucherLoyalty[];
}

/** What is ordered of a product. */
function orderOf(lines: Lines, product: Identity): string {
  const line = lines[placeOf(lines, product)];
  return line ? [line.count, line.schemeId, ...(line.gift?.list ?? []).map(({ count }) => count)].join() : "";
}

/** The products that are ordered otherwise in one cart than in the other. */
export function changesBetween(before: KnownCart, after: KnownCart): Identity[] {
  const isChanged = (line: Identity) => orderOf(before.lines, line) !== orderOf(after.lines, line);
  const changed = [...before.lines, ...after.lines].filter(isChanged);
  return [...(before.unknown ?? []), ...(after.unknown ?? []), ...changed];
}

/** Whether two carts have the same vouchers, though they come from different lists. */
export function haveSameVouchers({ vouchers }: KnownCart, other: KnownCart): boolean {
  if (vouchers?.length !== other.vouchers?.length) return false;
  return vouchers?.every(voucher => other.vouchers?.some(one => checkEqual(one, voucher))) ?? false;
}

/** Whether two carts ask the back end for the same. */
export const isSameCart = (cart: KnownCart, other: KnownCart) =>
  haveSameVouchers(cart, other) && changesBetween(cart, other).length === 0;

/** Makes to a cart what changes lie between two others. */
export function withChangesOf(cart: Cart, before: KnownCart, after: Cart): Cart {
  const lines = changesBetween(before, after).reduce((lines, changed) => {
    const there = placeOf(lines, changed, after.lines);
    const place = placeOf(after.lines, changed);
    if (place === -1) return lines.filter((_, i) => i !== there);
    return withLine(lines, after.lines[place], { there, place });
  }, cart.lines);
  return { lines, vouchers: haveSameVouchers(before, after) ? cart.vouchers : after.vouchers };
}

/**
 * Makes to the back end's cart what the shopper has changed since it was seen before. Nothing comes back that it has
 * lost: another phone may have ordered it.
 */
export function withChangesSince(seen: Cart, before: KnownCart, after: Cart): Cart {
  const had = (lines: Lines, line: ECMProduct) => placeOf(lines, line, after.lines) !== -1;
  const lines = after.lines.filter(line => had(seen.lines, line) || !had(before.lines, line));
  return withChangesOf(seen, before, { ...after, lines });
}

/** What is known of a cart that may be either of two. */
export function eitherOf(one: KnownCart, other: KnownCart): KnownCart {
  const unknown = changesBetween(one, other);
  return {
    lines: one.lines.filter(line => placeOf(unknown, line) === -1),
    unknown,
    vouchers: haveSameVouchers(one, other) ? one.vouchers : undefined,
  };
}
