/*
 * Checks the stall tab in the running app with the sandbox as back end: where a banner leads and
 * what gets logged, how failed parts recover, and what a change of store loads again. Each test
 * starts the app anew and opens the tab itself, because some first set up failures or a spy.
 * Requests are counted in the sandbox to show that nothing is fetched twice.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { StallProvider } from "~/provider/stall/StallProvider";
import { ListStore } from "~/provider/store/ListStore";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

const LIST = "/api/gh/listGh";
const BANNERS = "/api/gh/fixedBanner";
/**
 * A store for which the sandbox has 7 stalls, one fewer than the 8 of the store that the app
 * starts with.
 */
const SMALL_STORE = 11;

/**
 * StallBlock labels its section with the stall's name, which makes it a region that can be found
 * by that name.
 */
const stall = (name: string) => page.getByRole("region", { name, exact: true });
const button = (name: string) => page.getByRole("button", { name, exact: true });
const openTab = () => openPage("/home", { tab: ViewIndex.Stall });
/** How many stalls are there, also below what is in sight. */
const stallsLoaded = () => read(StallProvider).listStallRepository.items.length;

beforeEach(async () => {
  await startApp();
});

test("a banner opens a stall at the scheme that it names, and what is tapped there is the stall's", async () => {
  // The spy only listens; it is set before the tab opens so that no event is missed.
  const log = vi.spyOn(appAnalytics, "logNewEventSystem");
  await openTab();
  await expect.poll(stallsLoaded).toBeGreaterThan(0);
  await button("Bé khỏe, mẹ vui").click();
  await expect.element(page.getByRole("tab", { name: "Mẹ và bé" })).toHaveAttribute("aria-selected", "true");
  await button("Sữa bột Cỏ Lành số 2 900 g").click();

  const vendor = { vendor_id: 1, vendor_name: "Cỏ Lành" };
  // The third argument, the screen, is left out of the comparison. The order counts too: the
  // banner, then the tab of the scheme it named, then the product with the stall's vendor fields.
  expect(log.mock.calls.map(([code, name, , values]) => [code, name, values])).toEqual([
    ["013", "click_brand_store_banner_top", expect.objectContaining({ id: 1, position: 1 })],
    ["011", "click_tab_vendor", { id: 62, name: "Mẹ và bé", ...vendor }],
    ["004", "view_product", expect.objectContaining(vendor)],
  ]);
  await expect.poll(() => navigator.stack.at(-1)?.name).toBe("/ecm-product-detail");
  // The list had it already.
  expect(await sandbox.requests(LIST)).toHaveLength(1);
});

test("what can't be had is asked for again with a tap, or takes no room", async () => {
  // With times at 0 the failures go on until heal is called.
  for (const path of ["/api/gh", "/api/highlight-slider", "/api/activity"])
    await sandbox.fail({ path, status: 500, times: 0 });
  await openTab();
  const retries = page.getByRole("button", { name: /Chạm để thử lại/ });
  // The banners and the list of stalls each offer a retry. The logos render nothing on failure, so
  // not even their heading may be there.
  await expect.poll(() => retries.elements().length).toBe(2);
  expect(page.getByRole("heading", { name: "Thương hiệu nổi bật" }).elements()).toHaveLength(0);

  await sandbox.heal();
  await retries.first().click();
  await expect.element(button("Bé khỏe, mẹ vui")).toBeVisible();
  // This click needs exactly one match. It works because the line before waited for the banners,
  // whose retry button is gone by then.
  await retries.click();
  await expect.element(stall("Cỏ Lành")).toBeInTheDocument();
});

test("the stalls of another store are asked for once", async () => {
  await openTab();
  await expect.poll(stallsLoaded).toBe(8);
  // Waits until the first request for banners is on record. Were the record cleared earlier, that
  // request could arrive late and be counted for the new store.
  await expect.poll(() => sandbox.requests(BANNERS)).toHaveLength(1);
  await sandbox.forgetRequests();
  await read(ListStore).saveStoreID(SMALL_STORE);
  // It has no room for household goods.
  await expect.poll(stallsLoaded).toBe(7);
  expect(await sandbox.requests(LIST)).toHaveLength(1);
  expect(await sandbox.requests(BANNERS)).toHaveLength(0);
});
