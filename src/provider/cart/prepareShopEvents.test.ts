import { runInAction } from "mobx";
import { expect, test, vi } from "vitest";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { settings } from "~/core/settings";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { told } from "~/platform/__mocks__/service";
import { deviceRegistration } from "~/repository/start/deviceRegistration";
import { createSandbox } from "../../../sandbox/createSandbox";
import { ListStore } from "../store/ListStore";
import { ECMProvider } from "./ECMProvider";
import { prepareShopEvents } from "./prepareShopEvents";

const { appKey, signingSalt, clientSecret } = settings;
const sandbox = createSandbox({ appKey, signingSalt, clientSecret });
const request = vi.fn((url: string, init?: RequestInit) => sandbox.fetch(new Request(url, init)));
vi.stubGlobal("fetch", request);

test("events name the categories of the store, loaded once, and tell the cart", async () => {
  const status = await deviceRegistration.register(undefined);
  if (status) GlobalConfig.setUserStatus(status);
  await read(ListStore).fetchListStore();
  await read(ListStore).saveStoreID(1);
  const apples = { id: 1, barcode: "893", price: 69_000, count: 2, listCategory: [1, 11] } as ECMProduct;
  runInAction(() => (read(ECMProvider).cartProducts = [apples, { ...apples, price: 5000, count: 1 }]));

  prepareShopEvents();
  appAnalytics.logOrderOnlineRemoveFromCart(apples);
  await vi.waitFor(() => expect(told("trackEvent")).toHaveLength(1));
  appAnalytics.moEngageEventAddToWishList(apples);
  await vi.waitFor(() => expect(told("trackEvent")).toHaveLength(2));
  const category = "Thực phẩm tươi";
  expect(told("trackEvent")).toMatchObject([{ properties: { category } }, { properties: { category } }]);
  expect(request.mock.calls.filter(([url]) => url.includes("ListCategoryNew"))).toHaveLength(1);

  appAnalytics.firebaseLogPaymentInfo("cod");
  await vi.waitFor(() =>
    expect(told("logEvent")).toContainEqual(
      expect.objectContaining({ parameters: expect.objectContaining({ value: 143_000 }) }),
    ),
  );
});
