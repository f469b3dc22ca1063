/*
 * Checks which answers may replace the shortcuts that are already loaded, and under which name a
 * tab is reported. Both `fetch` and the platform's `tell` are mocked, so the tests choose the
 * answers and see what is sent.
 */
import { expect, test, vi } from "vitest";

/**
 * `vi.mock` is moved above the imports, so what its factory uses has to be hoisted as well.
 */
const { tell } = vi.hoisted(() => ({ tell: vi.fn() }));
vi.mock("~/platform/service", () => ({ tell }));

import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { UserStatus } from "~/model/start/UserStatus";
import type { Store } from "~/model/store/Store";
import { NavigationProvider } from "./NavigationProvider";

const fetch = vi.fn();
vi.stubGlobal("fetch", fetch);
/**
 * Answers are used up in order, one per request, so each is queued just before the load that takes
 * it.
 */
const answerWith = (body: unknown, status = 200) =>
  fetch.mockResolvedValueOnce(new Response(JSON.stringify(body), { status }));

test("keeps the shortcuts when the next answer can't be had, and drops them when there are none any more", async () => {
  GlobalConfig.userStatus = { apiclientid: 1, token: "t", sign: "s" } as UserStatus;
  currentStore.lastCurrentStore = { siteCode: 1101, storeID: 1 } as Store;

  answerWith({ status: "success", message: [{ id: 4, name_button_vi: "Ưu đãi" }] });
  const { circleNavItems } = new NavigationProvider();
  const [first] = (await circleNavItems.get()) ?? [];
  expect(first).toMatchObject({ id: 4, nameVi: "Ưu đãi", priority: 0, linkto: "" });
  expect(fetch.mock.calls[0][1].body).toBe('{"sitecode":1101,"storeID":1}');

  // An entry without an `id`, then a status of 500: neither may replace the shortcuts, so 4 is
  // still there afterwards.
  answerWith({ status: "success", message: [{ name_button_vi: "Không có số" }] });
  await circleNavItems.load();
  answerWith({ status: "success", message: [{ id: 5 }] }, 500);
  await circleNavItems.load();
  expect(circleNavItems.data).toMatchObject([{ id: 4 }]);

  // An empty list is a proper answer, unlike the two before, and does replace them.
  answerWith({ status: "success", message: [] });
  await circleNavItems.load();
  expect(circleNavItems.data).toEqual([]);
});

// Tab 3 is reported as `NAMES` spells it; 7 is past its end, so the number itself is sent.
test.each([
  [3, "Notication"],
  [7, "7"],
])("reports tab %i as %s", (index, page_name) => {
  new NavigationProvider().switchTo(index);
  const event = { name: "view_home_page_tap", parameters: { page_name } };
  expect(tell).toHaveBeenLastCalledWith("analytics", "logEvent", event);
});
