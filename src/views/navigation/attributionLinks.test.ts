/*
 * Plays the links of the attribution service to the listeners that `followAttributionLinks`
 * registers, and checks what they open and store. The listeners are registered once, while the
 * file loads, and the tests then call them by hand. The pending link and the mark that one has
 * been opened outlive a test, so each test begins with a return to the app.
 */
import { beforeEach, expect, test, vi } from "vitest";

vi.mock("~/platform/app", () => ({ onResume }));
/**
 * `onResume` gives back a function because its result is passed on to `untilRunEnds`.
 */
const { onResume, openLink, onHandleAction } = vi.hoisted(() => ({
  onResume: vi.fn((_: () => void) => () => {}),
  openLink: vi.fn(async (..._: unknown[]) => {}),
  onHandleAction: vi.fn(async (..._: unknown[]) => {}),
}));
vi.mock("./openLink", () => ({ openLink }));
vi.mock("./ProcessNavigation", () => ({ ProcessNavigation: { onHandleAction } }));

import { currentStore } from "~/core/currentStore";
import type { Store } from "~/model/store/Store";
import { stored } from "~/platform/__mocks__/preferences";
import { hear } from "~/platform/__mocks__/service";
import { followAttributionLinks } from "./attributionLinks";

// Store 1101 is the only one listed. The tests below use 1202 and 9 as values that match no store.
currentStore.storeList.completed([{ siteCode: 1101 } as Store]);

// The sign-in page and the home tab both ask for it.
followAttributionLinks();
followAttributionLinks();
/**
 * Relies on the order in which `listen` registers: the installation data first, the links second.
 */
const [installed, linked] = hear.mock.calls.map(([, , listener]) => listener);
const [[comeBack]] = onResume.mock.calls;
const follow = (deepLink: object) => linked({ status: "FOUND", deepLink });

beforeEach(() => {
  comeBack();
});

// Numbers in a link become text, and "af_sub1" stands in for a missing "deep_link_sub1". A link
// without a target opens nothing. "GAME_7_x" doesn't end in digits, so the link's own value and
// target count.
test.each<[string, object, unknown[] | undefined]>([
  ["a page", { deep_link_value: "faq", deep_link_sub1: "view" }, ["view", "faq", undefined]],
  ["a stall", { deep_link_value: 12, af_sub1: "stall", af_sub2: 3 }, ["stall", "12", "3"]],
  ["nothing", { deep_link_value: "12" }, undefined],
  ["a friend's game", { media_source: "af_app_invites", campaign: "GAME_7" }, ["linktogame", "7"]],
  [
    "a campaign that only sounds like a game",
    { media_source: "af_app_invites", campaign: "GAME_7_x", deep_link_value: "3", deep_link_sub1: "voucher" },
    ["voucher", "3", undefined],
  ],
])("a link to %s", async (_, link, opened) => {
  await follow(link);
  // Takes the calls of both ways together, so a link that went both ways would fail.
  const calls: unknown[] = [openLink, onHandleAction].flatMap(({ mock }) => mock.calls);
  expect(calls).toEqual(opened ? [opened] : []);
});

test("a link opens its screen once, and the next one waits until the shopper comes back", async () => {
  await follow({ deep_link_value: "1", deep_link_sub1: "stall" });
  await follow({ deep_link_value: "2", deep_link_sub1: "stall" });
  // The second link is pending, but the first has used up this visit, so the installation data
  // opens nothing.
  installed();
  expect(openLink).toHaveBeenCalledTimes(1);

  comeBack();
  await expect.poll(() => openLink).toHaveBeenCalledTimes(2);
  // Nothing is pending any more, so neither another return nor the installation data repeats a
  // link.
  comeBack();
  await installed();
  expect(openLink.mock.calls).toEqual([
    ["stall", "1", undefined],
    ["stall", "2", undefined],
  ]);
});

// The last column holds the store for the registration and the site code. The site code also needs
// `is_deferred`.
test.each<[string, object, unknown[]]>([
  ["registers at its store", { deep_link_value: "1202", is_deferred: true }, ["1202", "1202"]],
  ["registers at its store, with the app there already", { deep_link_value: "1202" }, ["1202", undefined]],
  ["holds what no header takes", { deep_link_value: "Quận 7\n", is_deferred: true }, [undefined, undefined]],
  ["names a listed store", { deep_link_value: "1101", deep_link_sub1: "stall" }, ["1101", undefined]],
  ["names anything else", { deep_link_value: "9", deep_link_sub1: "stall" }, [undefined, undefined]],
])("a link that %s", async (_, link, kept) => {
  // The row comes last, so its target replaces the registration.
  await follow({ deep_link_sub1: "register_base_store", media_source: "fb", ...link });
  expect(["storeIdRegister", "af_site_code"].map(key => stored.get(`zuvemo_${key}`))).toEqual(kept);
  // Kept even where the value is refused, because the source is stored before the value is
  // checked.
  expect(stored.get("zuvemo_media_source")).toBe("fb");
});
