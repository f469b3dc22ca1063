/*
 * Opens the catalogue page with real catalogue data cut to a chosen number of pages, and checks
 * what it reports, shows and leads to. The store decides which button stands at the foot: store 10
 * sells online, store 9 takes orders by phone.
 */
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { CatalogRepository } from "~/repository/leaflet/CatalogRepository";
import { openPage } from "~/testing/openPage";
import { startApp } from "~/testing/startApp";

const press = (name: string) => page.getByRole("button", { name, exact: true }).click();

/** Opens the first catalogue of a store, as far as so many pages. */
async function openCatalog(store: number, length?: number) {
  await startApp({ store });
  const [catalog] = (await CatalogRepository.getCatalogs()) ?? [];
  // Without a length, slice keeps all the pages; 0 leaves none.
  await openPage("/catalog-detail-view", { catalog: { ...catalog, pages: catalog.pages.slice(0, length) } });
}

// With one page, opening it is already the end. With three, the turns go to the second page
// (read), the third (finish), back to the second (read) and to the third again, which reports
// nothing more.
test.each([
  [1, [], ["start", "finish"]],
  [3, ["Trang sau", "Trang sau", "Trang trước", "Trang sau"], ["start", "read", "finish", "read"]],
])("reports how far somebody reads %i pages, and their end once", async (length, steps, reported) => {
  const log = vi.spyOn(appAnalytics, "logCatalog");
  // The spy stays on the shared object between the rows, so earlier calls must be dropped.
  log.mockClear();
  await openCatalog(10, length);
  for (const step of steps) await press(step);
  await expect.element(page.getByText(`${length}/${length}`)).toBeVisible();
  expect(log.mock.calls.map(([action]) => action)).toEqual(reported);
  await expect.element(page.getByRole("button", { name: "Trang sau" })).not.toBeInTheDocument();
});

test("says that there are no pages", async () => {
  await openCatalog(10, 0);
  await expect.element(page.getByText("Cẩm nang này chưa có trang nào")).toBeVisible();
});

test("leads to the phone where the store sells nothing online", async () => {
  // Replaced so that the browser doesn't really try to open the phone link.
  const open = vi.spyOn(window, "open").mockReturnValue(null);
  await openCatalog(9);
  await press("Gọi đặt hàng");
  expect(open.mock.calls.map(([address]) => address)).toEqual(["tel:02567302209"]);
});

test("leads to what it is about in the shop", async () => {
  await openCatalog(10);
  await press("Mua ngay");
  await expect.element(page.getByRole("tab", { name: "Danh mục", selected: true })).toBeVisible();
});
