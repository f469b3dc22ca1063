/*
 * Checks the rules for an amount of points against tables of typed number, balance and expected
 * result.
 */
import { expect, test } from "vitest";
import { allOf, faultOf, suggestionsFor } from "./faultOf";

const LEAST = 10_000;

test.each([
  [126_000, 125_400, "balance_isnot_enough"],
  [10_500, 125_400, "point_should_multiple_1000"],
  [9000, 125_400, "minimum_point_multiple_alert"],
  [LEAST, 125_400, undefined],
  [125_000, 125_000, undefined],
  [0, 125_400, undefined],
])("of %i points, with %i there, the shopper is told %s", (points, balance, fault) => {
  expect(faultOf(points, balance, LEAST)).toBe(fault);
});

test("all that can go are whole thousands", () => {
  expect([125_400, 125_900].map(allOf)).toEqual([125_000, 125_000]);
});

// With 1 typed, 1000 falls below 10,000 and is left out; with 15, both 150,000 and 1,500,000 are
// over the balance.
test.each([
  [1, 125_400, [10_000, 100_000]],
  [15, 125_400, [15_000]],
  [10, 100_000, [10_000, 100_000]],
  [0, 125_400, []],
])("who types %i, and has %i points, is offered %j", (typed, balance, offered) => {
  expect(suggestionsFor(typed, balance)).toEqual(offered);
});
