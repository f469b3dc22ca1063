import { expect, test } from "vitest";
import { read } from "~/core/read";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { told } from "~/platform/__mocks__/service";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { startApp } from "~/testing/startApp";
import { putIntoCart, stepInCart } from "./changeCart";

/** What the attribution service was told of each "add to cart": how many, and for which page of its own. */
const added = () =>
  (told("logEvent") as { name: string; values?: { af_quantity?: number } }[]).flatMap(({ name, values }) =>
    values?.af_quantity ? [[name, values.af_quantity]] : [],
  );

test("the chain counts what was added, and not how many there are now", async () => {
  await startApp();
  const apples = (await ECMCategoryRepository.fetchProductList({}, 1))?.products[0] as ECMProduct;

  await putIntoCart(apples, 2, { events: ["Landing_Product_AddToCart"] });
  await expect.poll(added).toEqual([
    ["af_add_to_cart", 2],
    ["Landing_Product_AddToCart", 2],
  ]);
  // Two taps within a second are one addition.
  await Promise.all([stepInCart(apples, 3), stepInCart(apples, 4)]);
  await expect.poll(added).toHaveLength(3);
  await putIntoCart(apples, 1);
  await stepInCart(apples, 2, "Landing_Product_btnAdd_Click");
  await expect.poll(added).toHaveLength(5);
  expect(added().slice(2)).toEqual([
    ["af_add_to_cart", 2],
    ["af_add_to_cart", 1],
    ["Landing_Product_btnAdd_Click", 1],
  ]);
  expect(read(ECMProvider).availableInShoppingList(apples)).toBe(2);
});
