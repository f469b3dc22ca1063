/*
 * Checks when reloadAppInit replaces the configuration in GlobalConfig: after a change of store or
 * language, and only with an answer that still fits the current one. Requests run unawaited, so
 * the tests poll for their effect.
 */
import { expect, test, vi } from "vitest";
import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { wait } from "~/core/wait";
import type { AppInfo } from "~/model/start/AppInfo";
import { deviceRegistration } from "~/repository/start/deviceRegistration";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { ListStore } from "../store/ListStore";
import { reloadAppInit } from "./reloadAppInit";

test("another store brings the latest configuration, or leaves the one before", async () => {
  await startApp({ store: 10 });
  reloadAppInit();
  await sandbox.configure({ order_store_id: { 11: "Zu!" } });
  // The store is 10 already, so the reaction doesn't fire and the new configuration isn't fetched
  // yet.
  await read(ListStore).saveStoreID(10);
  expect(read(ListStore).enableOrderOnline(10)).toBe(true);

  await read(ListStore).saveStoreID(11);
  await expect.poll(() => GlobalConfig.appInfo?.orderStores).toEqual([11]);
  // Makes the count below cover only the request that the return to store 10 sets off.
  await sandbox.forgetRequests();
  await sandbox.fail({ path: "/api/index/appInit", status: 500 });
  await read(ListStore).saveStoreID(10);
  await expect.poll(() => sandbox.requests("/api/index/appInit")).toHaveLength(1);
  expect(GlobalConfig.appInfo?.orderStores).toEqual([11]);
});

test("of two stores in a row, the last one's configuration counts", async () => {
  await startApp({ store: 10 });
  reloadAppInit();
  const configuration = (store: number) => ({ ...(GlobalConfig.appInfo as AppInfo), orderStores: [store] });
  // Store 11's answer takes 50 ms and store 12's comes at once. When the late one arrives, storeId
  // is 12 and load drops it.
  vi.spyOn(deviceRegistration, "loadConfiguration")
    .mockImplementationOnce(() => wait(50).then(() => configuration(11)))
    .mockImplementationOnce(async () => configuration(12));
  await read(ListStore).saveStoreID(11);
  await read(ListStore).saveStoreID(12);
  // Long enough for the late answer to have arrived and been dropped.
  await wait(100);
  expect(GlobalConfig.appInfo?.orderStores).toEqual([12]);
});

test("another language brings the configuration's words", async () => {
  await startApp();
  reloadAppInit();
  expect(GlobalConfig.appInfo?.momoPromotionText).toContain("Giảm 20,000đ");
  // Set before the announcement, because load reads the language from here.
  GlobalConfig.languageCode = "en";
  await events.languageChanged.announce("en");
  await expect.poll(() => GlobalConfig.appInfo?.momoPromotionText).toContain("20,000đ off");
});
