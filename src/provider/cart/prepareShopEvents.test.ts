/*
 * Puts two lines in the cart of a sandboxed app, hooks the shop events up to it and checks what
 * the mocked service is then told. The hook-up comes before the first event, because events get
 * their categories and cart through it. They reach the service some time after the call that logs
 * them, so the expectations poll.
 */
import { runInAction } from "mobx";
import { beforeAll, expect, test } from "vitest";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { told } from "~/platform/__mocks__/service";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { ECMProvider } from "./ECMProvider";
import { prepareShopEvents } from "./prepareShopEvents";

// The first event would load it, which takes its time on a busy machine.
beforeAll(() => import("~/core/analytics/shopEventsKit"));

test("events name the categories of the store, loaded once, and tell the cart", async () => {
  await startApp();
  const apples = { id: 1, barcode: "893", price: 69_000, count: 2, listCategory: [1, 11] } as ECMProduct;
  runInAction(() => (read(ECMProvider).cartProducts = [apples, { ...apples, price: 5000, count: 1 }]));

  prepareShopEvents();
  appAnalytics.logOrderOnlineRemoveFromCart(apples);
  await expect.poll(() => told("trackEvent")).toHaveLength(1);
  // Logged only once the first event has arrived, so that the second has to find the categories
  // already loaded: the request count below stays at one.
  appAnalytics.moEngageEventAddToWishList(apples);
  await expect.poll(() => told("trackEvent")).toHaveLength(2);
  const category = "Thực phẩm tươi";
  expect(told("trackEvent")).toMatchObject([{ properties: { category } }, { properties: { category } }]);
  expect(await sandbox.requests("/api/order2/ListCategoryNew")).toHaveLength(1);

  // The tile that was tapped shows one.
  appAnalytics.logOrderOnlineAddToCart({ ...apples, count: 1 }, 2);
  await expect
    .poll(() => told("logEvent"))
    .toContainEqual({
      name: "af_add_to_cart",
      values: expect.objectContaining({ af_content: [{ id: "893", quantity: 2 }], af_quantity: 2 }),
    });

  // The value covers the whole cart, both lines with the same barcode: 2 x 69,000 + 1 x 5,000 =
  // 143,000.
  appAnalytics.firebaseLogPaymentInfo("cod");
  await expect
    .poll(() => told("logEvent"))
    .toContainEqual(expect.objectContaining({ parameters: expect.objectContaining({ value: 143_000 }) }));
});
