/*
 * Runs startUp against a sandboxed back end and a pretend phone, and checks on which page or
 * dialog it ends. The phone object holds the connection and the position that the mocked platform
 * modules report, so a test steers the start by changing it before the call. Each test begins on
 * the splash with Vietnamese as the language.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, test, vi } from "vitest";
import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { wait } from "~/core/wait";
import { preferences, stored } from "~/platform/__mocks__/preferences";
import { newRun } from "~/testing/newRun";
import { sandbox } from "~/testing/sandbox";
import { navigator } from "~/ui/navigator/Navigator";
import { startUp } from "./startUp";

/**
 * vi.mock calls are hoisted above the imports, so the state that their factories use has to be
 * hoisted as well.
 */
const { phone } = vi.hoisted(() => ({
  phone: {
    connection: "wifi",
    listeners: new Set<(now: string) => void>(),
    position: Promise.resolve({ latitude: 10.7769, longitude: 106.7009 }),
  },
}));
// A spy keeps the real wait, and a test can still replace a single call.
vi.mock("~/core/wait", { spy: true });
vi.mock("~/platform/network", () => ({
  connection: async () => phone.connection,
  onConnectionChange: (listener: (now: string) => void) => {
    phone.listeners.add(listener);
    return () => phone.listeners.delete(listener);
  },
}));
vi.mock("~/platform/location", () => ({
  locationServiceOn: async () => true,
  allowLocation: async () => true,
  currentPosition: () => phone.position,
}));

beforeEach(() => {
  newRun();
  runInAction(() => {
    navigator.entries = [];
    GlobalConfig.languageCode = "vi";
  });
  // chooseStoreCallBack goes on just from "/", the welcome page or the launch picker, so a start
  // needs the splash on the stack.
  void navigator.push("/");
});

test("a new device that speaks English is told the stores in English", async () => {
  runInAction(() => (GlobalConfig.languageCode = "en"));
  await sandbox.fail({ path: "/api/index/updateSetting", delay: 200 });
  await startUp();
  expect(currentStore.getCurrentStore().description).toContain("fresh food");
  expect(navigator.pageName).toBe("/sign_in");
});

test("a device whose store fails offers to try again", async () => {
  // Fails the first look at the storage, so the error reaches the catch in orTryAgain before
  // anything is saved.
  vi.spyOn(preferences, "has").mockRejectedValueOnce(new Error("the disk is full"));
  const report = vi.fn();
  vi.stubGlobal("reportError", report);
  await startUp();
  // startUp doesn't wait for the dialog, hence the poll.
  await expect.poll(() => navigator.stack.at(-1)?.options.label).toBe("some_thing_wrong");
  expect(report).toHaveBeenCalledOnce();
  expect([...stored]).toEqual([]);
});

test.each([
  ["busy", { status: 429 }],
  ["broken", { status: 500 }],
  ["hidden behind the page of a café's network", { body: "<html>Wi-Fi</html>" }],
])("a back end that is %s isn't called a missing connection", async (_, fault) => {
  await sandbox.fail({ path: "/api/index/init", ...fault });
  await startUp();
  await expect.poll(() => navigator.stack.at(-1)?.options.label).toBe("some_thing_wrong");
});

test("a start without a connection goes on as soon as there is one", async () => {
  // With no store chosen either, startUp gives up before it asks the back end for anything.
  phone.connection = "none";
  await startUp();
  await expect.poll(() => navigator.stack.at(-1)?.options.label).toBe("no_internet");
  phone.connection = "wifi";
  for (const tell of phone.listeners) tell("wifi");
  await expect.poll(() => navigator.pageName).toBe("/sign_in");
});

test("a location that is late leaves the shopper a list of stores, and takes them on if they haven't chosen", async () => {
  // The next wait ends at once, so it wins the race against a position that is still pending, and
  // the five seconds needn't pass.
  vi.mocked(wait).mockResolvedValueOnce();
  const { position } = phone;
  let locate = () => {};
  phone.position = new Promise(resolve => {
    locate = () => resolve(position);
  });
  await startUp();
  expect(navigator.pageName).toBe("/choose-store-on-launch");
  // The picker is still the current page, so enterNearest accepts the late position.
  locate();
  await expect.poll(() => navigator.pageName).toBe("/sign_in");
  expect(GlobalConfig.storeId).toBeGreaterThan(0);
});
