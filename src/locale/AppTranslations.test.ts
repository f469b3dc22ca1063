/*
 * Runs the shared appTranslations against a stubbed fetch whose answers are set per file name, at
 * once or after 50 ms. The delays decide which of two loads ends first, and the tests check that
 * the texts and the language come out right in either order.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, test, vi } from "vitest";
import { GlobalConfig } from "~/core/GlobalConfig";
import { stored } from "~/platform/__mocks__/preferences";
import { phoneLanguage } from "~/platform/device";
import { appTranslations, text, withTexts } from "./AppTranslations";

/** What the web host and the back end answer, by the last part of the address. */
const files: Record<string, () => Promise<Response>> = {};
const now = (texts: object) => async () => Response.json(texts);
const later = (texts: object) => async () => {
  await new Promise(resolve => setTimeout(resolve, 50));
  return Response.json(texts);
};

// The instance outlives each test. An empty language code differs from any that is loaded next, so
// show fetches the back end's changes again; with the old code left in place it would skip them.
beforeEach(() => {
  runInAction(() => {
    GlobalConfig.languageCode = "";
    appTranslations.localisedValues = {};
  });
  vi.stubGlobal("fetch", (url: string) => files[url.split("/").at(-1) ?? ""]());
});

test("the first pages have their texts at once; what others name shows nothing until it has one", async () => {
  stored.set("language_code", "en");
  files["remote_en.json"] = now({});
  files["en.json"] = async () => new Response("", { status: 503 });
  await appTranslations.loadStored();
  expect([text("splash_loading"), text("delivery")]).toEqual(["Loading…", ""]);

  const code = Promise.resolve("a page");
  await expect(withTexts(code)).rejects.toThrow("503");
  // The failed attempt has cleared its stored promise, so the next withTexts asks again instead of
  // repeating the 503.
  files["en.json"] = now({ delivery: "Delivery" });
  expect(await withTexts(code)).toBe("a page");
  expect([text("delivery"), text("nowhere")]).toEqual(["Delivery", "nowhere"]);
});

test.each([
  ["before", now, later],
  ["after", later, now],
])("what the back end has changed counts, also when it comes %s the others", async (_, changed, others) => {
  files["remote_vi.json"] = changed({ splash_loading: "Chờ chút", delivery: "Giao nhanh" });
  files["vi.json"] = others({ splash_loading: "Đang tải", delivery: "Giao hàng" });
  await appTranslations.loadStored();
  await appTranslations.complete();
  // complete doesn't wait for the back end's changes, so the slow ones may land after it and have
  // to be polled for.
  await expect.poll(() => text("delivery")).toBe("Giao nhanh");
  expect(text("splash_loading")).toBe("Chờ chút");
});

test("a language that is chosen while the others' texts are on their way stays", async () => {
  files["remote_vi.json"] = files["remote_en.json"] = now({});
  files["vi.json"] = later({ delivery: "Giao hàng" });
  files["en.json"] = now({ delivery: "Delivery" });
  await appTranslations.loadStored();
  // Not awaited yet: the slow Vietnamese load must still be running when English arrives. English
  // ends the partial state, and the late texts are then dropped.
  const completion = appTranslations.complete();
  await appTranslations.load("en");
  await completion;
  expect([GlobalConfig.languageCode, text("delivery")]).toEqual(["en", "Delivery"]);
});

test.each([
  [undefined, "en", "en"],
  [undefined, "fr", "vi"],
  ["vi", "en", "vi"],
])("who chose %s on a phone that speaks %s gets the app in %s", async (chosen, phone, expected) => {
  files["remote_vi.json"] = files["remote_en.json"] = now({});
  if (chosen) stored.set("language_code", chosen);
  vi.mocked(phoneLanguage).mockReturnValueOnce(phone);
  await appTranslations.loadStored();
  expect(GlobalConfig.languageCode).toBe(expected);
});
