/*
 * Checks the price tiers and the products bought together against the started app, for the
 * products on the first page of the full list.
 */
import { expect, test } from "vitest";
import { startApp } from "~/testing/startApp";
import { ECMCategoryRepository } from "./ECMCategoryRepository";
import { ProductDetailRepository } from "./ProductDetailRepository";

test("price tiers and what others buy with a product come without a status", async () => {
  await startApp();
  const products = (await ECMCategoryRepository.fetchProductList({}, 1))?.products ?? [];
  const { fetchMemberPriceList, fetchProductsCouldCouldBeByTogether } = ProductDetailRepository;
  // Gives one pair per product, its tiers first and its companions second, which the next step
  // gathers into two flat lists.
  const beside = await Promise.all(
    products.map(({ barcode }) =>
      Promise.all([fetchMemberPriceList(barcode), fetchProductsCouldCouldBeByTogether(barcode)]),
    ),
  );
  const [tiers, together] = [beside.flatMap(([tiers]) => tiers), beside.flatMap(([, others]) => others)];
  // One match among all products is enough, as many have neither tiers nor companions.
  expect(tiers).toContainEqual(expect.objectContaining({ qty: expect.any(Number) }));
  expect(together).toContainEqual(expect.objectContaining({ barcode: expect.any(String) }));
});
