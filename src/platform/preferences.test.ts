import { expect, test, vi } from "vitest";
import { preferences } from "./preferences";

vi.unmock("./preferences");
const store = vi.hoisted(() => new Map<string, string>());
vi.mock("@capacitor/preferences", () => ({
  Preferences: {
    get: async ({ key }: { key: string }) => ({ value: store.get(key) ?? null }),
    async set({ key, value }: { key: string; value: string }) {
      if (store.has("full")) throw new DOMException("no room", "QuotaExceededError");
      store.set(key, value);
    },
    remove: async ({ key }: { key: string }) => void store.delete(key),
  },
}));

test("a value that can't be read is there, and reads as none", async () => {
  store.set("first_time_open", '{"half');
  expect([await preferences.has("first_time_open"), await preferences.get("first_time_open")]).toEqual([
    true,
    undefined,
  ]);
});

test("storing none removes the value", async () => {
  await preferences.set("store", 10);
  expect(await preferences.get("store")).toBe(10);
  await preferences.set("store", undefined);
  expect(await preferences.has("store")).toBe(false);
});

test("a full storage stops nobody who stores something, and is told once", async () => {
  const reportError = vi.fn();
  vi.stubGlobal("reportError", reportError);
  store.set("full", "");
  await preferences.set("store", 11);
  await preferences.set("language", "en");
  expect(await preferences.has("store")).toBe(false);
  expect(reportError).toHaveBeenCalledOnce();
});
