/*
 * Checks how the answers about a product's details and its price are joined into one outcome. The
 * price is asked for separately only where the details lack a usable one.
 */
import { expect, test } from "vitest";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { PriceCheck } from "./PriceCheck";

const apples = { title: "Táo Fuji", thumbnails: "/apples" };
const success = (message: object) => ({ status: "success", message });
const refusal = (message: string) => ({ status: "error", message });

// "85,000" could mean 85 or 85000, so it counts as no price and the second answer decides. There,
// a refusal that is understood gives "notFound", and an unknown one such as "?" gives "error". The
// name and picture come from the details each time.
test.each([
  [
    "a price as a number",
    { ...apples, price: 85_000 },
    undefined,
    { price: 85_000, priceStatus: "complete" },
  ],
  ["only the price", apples, success({ price: "85000" }), { price: 85_000, priceStatus: "complete" }],
  [
    "a price that could be read in two ways",
    { ...apples, price: "85,000" },
    refusal("product not found"),
    { price: undefined, priceStatus: "notFound" },
  ],
  ["no price", apples, refusal("?"), { price: undefined, priceStatus: "error" }],
])("a product is known by its name when the back end tells %s", async (_, detail, price, outcome) => {
  await startApp();
  await sandbox.fail({ path: "/api/product/get-product-detail", body: success(detail) });
  await sandbox.fail({ path: "/api/product/get-product-price", body: price });
  expect(await new PriceCheck("8936000011017").outcome.get()).toEqual({ ...apples, ...outcome });
});

// With no name to show, the check yields nothing instead of an outcome without a price.
test("what has neither a name nor a price can't be told", async () => {
  await startApp();
  await sandbox.fail({ path: "/api/product/get-product-detail", body: success({}) });
  await sandbox.fail({ path: "/api/product/get-product-price", status: 500 });
  const { outcome } = new PriceCheck("8936000011017");
  await outcome.get();
  expect(outcome.status).toBe("error");
});
