/*
 * Tests linkToAllCatalog with the real region dialog but made-up stores and catalogues. Each test
 * starts the link, answers the dialog and then looks at two spies: a push means that a catalogue
 * was opened, a flushbar that none was found.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { provide } from "~/core/read";
import type { Catalog } from "~/model/leaflet/Catalog";
import { ListStore } from "~/provider/store/ListStore";
import { CatalogRepository } from "~/repository/leaflet/CatalogRepository";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { NavigatorView } from "~/ui/navigator/NavigatorView";
import { linkToAllCatalog } from "./linkToCatalog";

/**
 * Replaced, so no detail page is opened; pushView below is real and gives the dialog a page to
 * stand on.
 */
const push = vi.spyOn(navigator, "push").mockResolvedValue(undefined);
const showFlushbar = vi.spyOn(AppSnackBar, "showFlushbar");

/** The north has the stores 1 and 2, the south 9; the centre has none. */
const storesOf: Record<number, number[]> = { 1: [1, 2], 3: [9] };
/**
 * Store 2 has no entry because only the first store of a region is asked.
 */
const catalogsOf: Record<number, number[]> = { 1: [11, 12], 9: [11, 15] };

beforeEach(async () => {
  // Clears the recorded calls, which are counted exactly below.
  vi.clearAllMocks();
  provide(ListStore, {
    getStoreByThreeRegion: (region: number) => storesOf[region]?.map(storeID => ({ storeID })),
  } as ListStore);
  vi.spyOn(CatalogRepository, "getCatalogs").mockImplementation(async storeId =>
    catalogsOf[storeId ?? 0]?.map(id => ({ id }) as Catalog),
  );
  void navigator.pushView(<h1>Home</h1>);
  await render(<NavigatorView />);
});

// Store 1 has 11 and 12, so "12, 15" finds 12; store 9 has 11 and 15, so it finds 15, despite the
// space before it. For "15,11" store 9 gives 11, as the store's order decides, not that of the
// ids.
test.each([
  ["region_1", "12, 15", 12],
  ["region_3", "12, 15", 15],
  ["region_3", "15,11", 11],
  ["region_3", "12", undefined],
  ["region_2", "11", undefined],
])("%s has of the catalogues %s the one with the id %s", async (region, ids, found) => {
  // Not awaited yet: the link can't finish before the dialog is answered.
  const link = linkToAllCatalog(ids);
  await page.getByRole("dialog").getByRole("button", { name: region }).click();
  await link;
  expect(push.mock.calls).toEqual(found ? [["/catalog-detail-view", { catalog: { id: found } }]] : []);
  expect(showFlushbar).toHaveBeenCalledTimes(found ? 0 : 1);
});

// Closing the dialog is no failed search, so there is no message either.
test("who names no region stays where they are", async () => {
  const link = linkToAllCatalog("11");
  await page.getByRole("dialog").getByRole("button", { name: "close" }).click();
  await link;
  expect([push.mock.calls, showFlushbar.mock.calls]).toEqual([[], []]);
});
