/*
 * Runs the real preferences over a Map that takes the place of the plugin, with `size.most` as its
 * limit. Both are emptied or reset before each test, but the module's own note that storage was
 * full is not. So the test that counts reports needs every earlier write to have succeeded in the
 * end.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { LAST_ANSWER, preferences } from "./preferences";

vi.unmock("./preferences");
/**
 * Mock factories run before the imports, so what they share has to be hoisted with them.
 */
const { store, size } = vi.hoisted(() => ({ store: new Map<string, string>(), size: { most: 100 } }));
vi.mock("@capacitor/preferences", () => ({
  Preferences: {
    get: async ({ key }: { key: string }) => ({ value: store.get(key) ?? null }),
    async set({ key, value }: { key: string; value: string }) {
      // Counts entries before writing, so at the limit even a key that exists is refused.
      if (store.size >= size.most) throw new DOMException("no room", "QuotaExceededError");
      store.set(key, value);
    },
    keys: async () => ({ keys: [...store.keys()] }),
    remove: async ({ key }: { key: string }) => void store.delete(key),
  },
}));

beforeEach(() => {
  store.clear();
  size.most = 100;
});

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

test("what can be asked for again makes room for what can't", async () => {
  await preferences.set(`zuvemo_${LAST_ANSWER}banners`, "summer");
  // With one entry and room for one, the first write throws. The banners go because their key
  // contains LAST_ANSWER, and the second try finds 0 entries.
  size.most = 1;
  expect(await preferences.set("open_order", 700_230)).toBe(true);
  expect([...store.keys()]).toEqual(["open_order"]);
});

test("a full storage stops nobody who stores something, and is told once", async () => {
  const reportError = vi.fn();
  vi.stubGlobal("reportError", reportError);
  size.most = 0;
  expect(await preferences.set("store", 11)).toBe(false);
  await preferences.set("language", "en");
  expect(await preferences.has("store")).toBe(false);
  expect(reportError).toHaveBeenCalledOnce();
});
