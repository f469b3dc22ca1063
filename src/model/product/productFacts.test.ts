/*
 * Checks the price comparisons and the gift allowance on bare objects cast to the model types,
 * which hold just the fields that the tested functions read.
 */
import { expect, test } from "vitest";
import type { ECMProduct } from "./ECMProduct";
import type { GiftResponse } from "./GiftResponse";
import { hasFlashSalePromotion, hasPromotion, maxGiftCanReceive, percentOff } from "./productFacts";

test("what a price has lost is told in percent", () => {
  // 45,000 / 50,000 leaves 90 percent, and toFixed(1) keeps the zero in the text.
  expect(percentOff(50_000, 45_000)).toBe("10.0");
});

// Equal prices give false because the comparison is strict.
test.each([
  { before: 50_000, isHigher: true },
  { before: 45_000, isHigher: false },
  { before: 40_000, isHigher: false },
  { before: 0, isHigher: false },
])("a price before of $before is struck through beside 45,000: $isHigher", ({ before, isHigher }) => {
  const product = { price: 45_000, promotionPrice: before, priceNormal: before } as ECMProduct;
  expect([hasPromotion(product), hasFlashSalePromotion(product)]).toEqual([isHigher, isHigher]);
});

test.each([
  { chosen: 1, left: 2 },
  { chosen: 2, left: 1 },
])("who has chosen $chosen of three gifts can choose $left more", ({ chosen, left }) => {
  // The counts are summed, not the entries: 3 - (1 + 0) leaves 2.
  const offer = { numGif: 3, list: [{ count: chosen }, { count: 0 }] } as GiftResponse;
  expect(maxGiftCanReceive(offer)).toBe(left);
});
