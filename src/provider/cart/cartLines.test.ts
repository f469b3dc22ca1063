/*
 * Checks how a buy limit is shared between two lines of one product, one from a flash sale and one
 * at the normal price.
 */
import { expect, test } from "vitest";
import type { ErrorProduct } from "~/model/cart/ResponseCart";
import { type ECMProduct, ProductType } from "~/model/product/ECMProduct";
import { withinLimits } from "./cartLines";

const { flashSale, normal } = ProductType;

// In the last row the 5 on sale exceed 4, so that line goes altogether and the other keeps min(2,
// 4) = 2.
test.each([
  { others: 4, allowed: 7, left: { [flashSale]: 5, [normal]: 2 } },
  { others: 4, allowed: 5, left: { [flashSale]: 5 } },
  { others: 4, allowed: 4, left: { [normal]: 4 } },
  { others: 2, allowed: 4, left: { [normal]: 2 } },
])("of 5 from a flash sale and $others others of one product, $allowed may be bought: $left", row => {
  const line = { id: 1, barcode: "8936" } as ECMProduct;
  const lines = [
    { ...line, type: flashSale, count: 5 },
    { ...line, type: normal, count: row.others },
  ];
  const limit = { barcode: "8936", allowed: row.allowed } as ErrorProduct;
  const left = withinLimits(lines, [limit]).map(({ type, count }) => [type, count]);
  // A line lowered to 0 leaves the cart, so its type is missing here.
  expect(Object.fromEntries(left)).toEqual(row.left);
});
