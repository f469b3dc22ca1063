import { runInAction } from "mobx";
import { beforeEach, expect, test } from "vitest";
import { ApiResponse } from "./ApiResponse";
import { GlobalConfig } from "./GlobalConfig";

beforeEach(() => setPlace("vi", 12));

function setPlace(language: string, store: number) {
  runInAction(() => {
    GlobalConfig.languageCode = language;
    GlobalConfig.storeId = store;
  });
}

test("data is stale once the language or the store that it belongs to has changed", async () => {
  const bound = new ApiResponse<number>();
  const free = new ApiResponse<number>({ checkStore: false });
  expect([bound.isLoadFinish, bound.message]).toEqual([false, "Not load yet"]);
  for (const response of [bound, free]) await response.load(async () => 1);
  expect([bound.isLoadFinish, free.isLoadFinish]).toEqual([true, true]);
  setPlace("vi", 15);
  expect([bound.isLoadFinish, free.isLoadFinish]).toEqual([false, true]);
  setPlace("en", 12);
  expect([bound.isLoadFinish, free.isLoadFinish]).toEqual([false, false]);
});

test("a load that the shopper's change of store overtook runs again for the new one", async () => {
  const response = new ApiResponse<number>();
  await response.load(async () => {
    const asked = GlobalConfig.storeId;
    if (asked === 12) setPlace("vi", 15);
    return asked;
  });
  expect([response.data, response.storeID, response.isLoadFinish]).toEqual([15, 15, true]);
});

test.each([[["first", "second"]], [["second", "first"]]])(
  "of two loads that overlap, the later one counts, and who waits for either gets it: %s",
  async order => {
    const response = new ApiResponse<string>();
    const finish: Record<string, () => void> = {};
    const load = async (name: string) => {
      await response.load(() => new Promise(resolve => (finish[name] = () => resolve(name))));
      return response.data;
    };
    const loads = [load("first"), load("second")];
    for (const name of order) {
      finish[name]();
      await new Promise(resolve => setTimeout(resolve));
    }
    expect(await Promise.all(loads)).toEqual(["second", "second"]);
  },
);

test("a load without an answer, and one that fails, end in an error", async () => {
  const response = new ApiResponse<string>();
  await response.load(async () => undefined);
  expect([response.status, response.message]).toEqual(["error", "load fail"]);
  await response.load(() => Promise.reject(new Error("no network")));
  expect([response.status, response.message]).toEqual(["error", "Error: no network"]);
});

test.each([
  ["", false],
  ["[]", false],
  ["null", false],
  ['{"status":"SUCCESS"}', false],
  ['{"status":"success"}', true],
])("the answer %j is a success: %s", (body, isSuccess) =>
  expect(ApiResponse.isSuccess(body)).toBe(isSuccess),
);
