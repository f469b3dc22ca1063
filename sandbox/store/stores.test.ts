/*
 * Checks that the fixed list of stores stays varied and free of duplicates, so that other code can
 * rely on its ids and names.
 */
import { expect, test } from "vitest";
import { stores } from "./stores";

test("the stores cover the regions and both brands, and stand in Vietnam", () => {
  // Folds seven region numbers into three: 3, 5 and 7 have no entry and fall back to 3. The cast
  // only satisfies the compiler.
  const regions = new Set(stores.map(({ region }) => ({ 1: 1, 4: 1, 6: 1, 2: 2 })[region as 1] ?? 3));
  expect(regions).toEqual(new Set([1, 2, 3]));
  // The brand is the name's first word.
  expect(new Set(stores.map(({ name }) => name.split(" ")[0]))).toEqual(new Set(["Zu!", "Vemo"]));
  expect(stores.filter(({ sellsOnline }) => !sellsOnline)).toHaveLength(2);
  expect(new Set(stores.map(({ id }) => id)).size).toBe(stores.length);
  expect(new Set(stores.map(({ siteCode }) => siteCode)).size).toBe(stores.length);
  // Rough bounds of the country; they also catch swapped coordinates, since 105 is no valid
  // latitude here.
  for (const { latitude, longitude } of stores) {
    expect(latitude).toSatisfy((value: number) => value > 8 && value < 23.5);
    expect(longitude).toSatisfy((value: number) => value > 102 && value < 109.5);
  }
});
