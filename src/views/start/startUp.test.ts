import { runInAction } from "mobx";
import { beforeEach, expect, test, vi } from "vitest";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { preferences, stored } from "~/platform/__mocks__/preferences";
import { ListStore } from "~/provider/store/ListStore";
import { sandbox } from "~/testing/sandbox";
import { navigator } from "~/ui/navigator/Navigator";
import { startUp } from "./startUp";

vi.mock("~/platform/network", () => ({ connection: async () => "wifi" }));
vi.mock("~/platform/location", () => ({
  locationServiceOn: async () => true,
  allowLocation: async () => true,
  currentPosition: async () => ({ latitude: 10.7769, longitude: 106.7009 }),
}));

beforeEach(() => {
  runInAction(() => {
    navigator.entries = [];
    Object.assign(GlobalConfig, { userStatus: undefined, appInfo: undefined, languageCode: "vi" });
  });
  void navigator.push("/");
});

test("a new device that speaks English is told the stores in English", async () => {
  runInAction(() => (GlobalConfig.languageCode = "en"));
  await sandbox.fail({ path: "/api/index/updateSetting", delay: 200 });
  await startUp();
  expect(read(ListStore).getCurrentStore().description).toContain("fresh food");
  expect(navigator.pageName).toBe("/sign_in");
});

test("a device whose store fails offers to try again", async () => {
  vi.spyOn(preferences, "has").mockRejectedValueOnce(new Error("the disk is full"));
  const report = vi.fn();
  vi.stubGlobal("reportError", report);
  await startUp();
  expect(navigator.stack.at(-1)?.options.label).toBe("no_internet");
  expect(report).toHaveBeenCalledOnce();
  expect([...stored]).toEqual([]);
});
