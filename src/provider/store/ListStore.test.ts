/*
 * Runs ListStore against a stubbed `fetch` and looks at the outcome in `currentStore`, where the
 * list lives outside any ListStore. `beforeEach` puts back the answer, the language and the store
 * id, and makes a new ListStore, so no test inherits a remembered position. Most tests load the
 * list first, since measuring, searching and the refresh on a change of language need a finished
 * one. The last test stands apart: it checks the delivery window against a fixed clock.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, test, vi } from "vitest";

// Resolves at once, so the refresh that follows a kept list starts without a page on screen.
vi.mock("../start/firstPageShown", () => ({ firstPageFilled: async () => {} }));

import { currentStore } from "~/core/currentStore";
import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { EncrypStorageManager } from "~/core/storage/EncrypStorageManager";
import { UserStatus } from "~/model/start/UserStatus";
import { getTimeShippingByDistance } from "./getTimeShippingByDistance";
import { ListStore } from "./ListStore";

/**
 * Mirrors the raw answer, down to the spelling of `longtitude` and the latitude as text. With one
 * longitude for the whole list, distance from (10, 106) depends on latitude alone.
 */
const store = (storeID: number, latitude: string, more = {}) => ({
  storeID,
  latitude,
  longtitude: 106,
  ...more,
});
/**
 * From latitude 10, store 1 is two degrees away and stores 2 and 3 half a degree each, on opposite
 * sides. That tie is what the tests of order rely on.
 */
const list = [store(1, "12", { name: "Zu! Bắc" }), store(2, "10.5", { regionID: 5 }), store(3, "9.5")];

const answers = vi.fn<() => Response>();
// Requests other than the one for the list fail with 500, so nothing else can fill in data
// unnoticed.
vi.stubGlobal("fetch", async (url: string) =>
  url.includes("get-list-store") ? answers() : new Response("{}", { status: 500 }),
);

let stores: ListStore;

beforeEach(() => {
  answers.mockImplementation(() => Response.json({ message: list }));
  stores = new ListStore();
  runInAction(() => {
    GlobalConfig.userStatus = new UserStatus(new JsonReader({ token: "t", apiclientid: 7 }));
    GlobalConfig.languageCode = "vi";
    // With -1 no store counts as chosen, and `fetchListStore` announces none.
    GlobalConfig.storeId = -1;
  });
});

const names = () => currentStore.storeList.data?.map(({ name }) => name);

test("the next start shows the kept list at once and then a fresh one, in the order that it had", async () => {
  await stores.fetchListStore();
  stores.sort(10, 106);
  // The second load reads what is written here, so the test must wait for it.
  await expect.poll(() => EncrypStorageManager.getObjectByKey("listStoreLanguage")).toBe("vi");

  answers.mockImplementation(() => Response.json({ message: list.map(it => ({ ...it, name: "new" })) }));
  await stores.fetchListStore();
  // The old name proves that the kept list came first; the fresh one replaces it afterwards, hence
  // the poll below.
  expect(names()).toContain("Zu! Bắc");
  await expect.poll(names).toEqual(["new", "new", "new"]);
  // Needs no poll: `fetchStoreFromApi` puts the list in and sorts it by the remembered position
  // without a pause between the two.
  expect(currentStore.storeList.data?.map(({ storeID }) => storeID)).toEqual([2, 3, 1]);
});

test("an answer without stores leaves those that are there", async () => {
  await stores.fetchListStore();
  answers.mockImplementation(() => Response.json({ message: [] }));
  await stores.fetchStoreFromApi();
  expect(names()).toHaveLength(3);
});

test("a kept list in another language counts as none, and an answer that can't be read isn't kept", async () => {
  await stores.fetchListStore();
  await expect.poll(() => EncrypStorageManager.getObjectByKey("listStoreLanguage")).toBe("vi");
  runInAction(() => (GlobalConfig.languageCode = "en"));
  // This store lacks its position, so reading the answer fails. The status shows that the
  // Vietnamese list wasn't used instead, and the kept language that it wasn't overwritten.
  answers.mockImplementation(() => Response.json({ message: [{ storeID: 1 }] }));
  await stores.fetchListStore();
  expect(currentStore.storeList.status).toBe("error");
  expect(await EncrypStorageManager.getObjectByKey("listStoreLanguage")).toBe("vi");
});

test("of two stores at the same distance, the nearest is the first, and the last where the order stays", async () => {
  await stores.fetchListStore();
  // Half a degree is about 55.6 km for both stores. `getNearestStoreBy` compares with `<` and
  // keeps store 2; `sortLinear` compares with `<=` and moves on to store 3.
  expect(stores.getNearestStoreBy(10, 106)).toMatchObject({ storeID: 2, distance: expect.closeTo(55.6, 1) });
  expect(stores.sortLinear(10, 106)?.storeID).toBe(3);
  expect(currentStore.storeList.data?.map(({ storeID }) => storeID)).toEqual([1, 2, 3]);
});

test("a chosen store is announced each time, and serves while the list loads in another language", async () => {
  const announced = vi.fn();
  events.storeChanged.listen(announced);
  await stores.fetchListStore();
  await stores.saveStoreID(1);
  await stores.saveStoreID(1);
  // Exactly two calls, because loading with store id -1 added none.
  expect(announced.mock.calls).toEqual([[1], [1]]);
  runInAction(() => (GlobalConfig.languageCode = "en"));
  // The list no longer fits the language, so the store isn't found in it; store 1 is what
  // `saveStoreID` had put in `lastCurrentStore`.
  expect([currentStore.findCurrentStore(), currentStore.getCurrentStore().storeID]).toEqual([undefined, 1]);
});

test("a change of language brings the list in the new one, in the order that it had", async () => {
  // Without a finished load the listener for the language would do nothing.
  await stores.fetchListStore();
  stores.sort(10, 106);
  answers.mockImplementation(() => Response.json({ message: list.map(it => ({ ...it, name: "English" })) }));
  runInAction(() => (GlobalConfig.languageCode = "en"));
  await events.languageChanged.announce("en");
  expect(currentStore.storeList.isLoadFinish).toBe(true);
  expect(names()).toEqual(["English", "English", "English"]);
  expect(currentStore.storeList.data?.map(({ storeID }) => storeID)).toEqual([2, 3, 1]);
});

test("stores are found by region and by a part of their name, with its accents", async () => {
  await stores.fetchListStore();
  const found = (region: number, search = "") => stores.getStoreByThreeRegion(region, search)?.length;
  // Stores 1 and 3 name no region and are found under 1; store 2 has region 5, which belongs to 3.
  // Case is ignored, accents aren't, so "bac" misses "Bắc".
  expect([found(1), found(2), found(3), found(1, "BẮC"), found(1, "bac")]).toEqual([2, 0, 1, 1, 0]);
});

// 2500 m take 15 minutes, and 20 to pack make 10:42, rounded to 10:40. In the second row 10:58
// rounds up into the next hour; in the third the 20 minutes pass midnight and change the date.
test.each([
  ["2026-05-01T10:07+07:00", 2500, "10:40-10:55_01.05.2026"],
  ["2026-05-01T10:38+07:00", 0, "11:00-11:15_01.05.2026"],
  ["2026-05-01T23:50+07:00", 0, "00:10-00:25_02.05.2026"],
])("at %s, an order to a shopper %i m away comes %s", (now, metres, expected) => {
  vi.useFakeTimers({ now: new Date(now) });
  expect(getTimeShippingByDistance(metres)).toBe(expected);
  vi.useRealTimers();
});
