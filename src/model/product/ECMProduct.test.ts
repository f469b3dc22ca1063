/*
 * Reads products with loosely typed fields, then checks that writing and reading them again
 * changes nothing.
 */
import { expect, test } from "vitest";
import { JsonReader } from "~/core/JsonReader";
import { readECMProduct, writeECMProduct } from "./ECMProduct";

test.each([
  [{ category_id: 7 }, { category: 7, listCategory: [] }],
  [{ category_id: "7" }, { category: 7, listCategory: [] }],
  [{ category_id: "12,x, 7" }, { category: 12, listCategory: [12, undefined, 7] }],
  [{ category_id: "" }, { category: undefined, listCategory: [] }],
  [{ price: "12000.5" }, { price: 12000.5 }],
  [{ price: "liên hệ" }, { price: 0 }],
  [{ name: null, itemName: "Táo" }, { name: "Táo" }],
])("%j is read as %j", (json, product) => {
  // Both are read without a fallback, so each row needs them.
  const read = readECMProduct(new JsonReader({ id: 1, barcode: "8936", ...json }));
  expect(read).toMatchObject(product);
  // Going through text drops undefined keys, and "12,x, 7" is stored as "12,,7", whose gap reads
  // as undefined again.
  const stored = JSON.stringify(writeECMProduct(read));
  expect(readECMProduct(JsonReader.parse(stored))).toEqual(read);
});
