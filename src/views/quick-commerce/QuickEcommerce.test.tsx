/*
 * Drives the fast delivery page in a browser against a sandbox back end, for guests and members
 * and for stores within and out of reach. Which store the app starts with decides much of what the
 * page shows, so each test names one. Besides the screen the tests look at the recorded requests
 * and at the calls to analytics, to see that products and events are tied to the right counter or
 * category.
 */
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { ListStore } from "~/provider/store/ListStore";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

const HIGHLIGHTS = "/api/highlight-slider/get-list";
const CATEGORIES = "/api/order2/list-category-quick-ecommerce";
const NEAR = 11;
/**
 * The message for this store names a distance of a little over 10 km.
 */
const FAR = 12;
const STORE_WITHOUT_SHOP = 9;

/**
 * `exact` matters for plain strings only; a regular expression matches as it is written.
 */
const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true });
const heading = (name: string) => page.getByRole("heading", { name, exact: true });
const bodies = async (path: string) => (await sandbox.requests(path)).map(({ body }) => body);

test("a counter opens with its own products, which are told as its own", async () => {
  // The spies have no replacement, so the real logging still runs while its calls are recorded.
  const log = vi.spyOn(appAnalytics, "logNewEventSystem");
  const logOpened = vi.spyOn(appAnalytics, "logEventOpenProductStall");
  await startApp({ store: NEAR });
  await openPage("/quick_ecommerce");
  await expect.element(heading("Giải khát tức thì")).toBeInTheDocument();
  await button("Xem tất cả").last().click();
  await expect.element(page.getByText("Nước lạnh, trà, cà phê")).toBeVisible();
  await button(/^Sữa tươi/)
    .first()
    .click();
  await expect.poll(() => navigator.stack.at(-1)?.name).toBe("/ecm-product-detail");

  const vendor = { vendor_id: 2, vendor_name: "Giải khát tức thì" };
  // The second argument, the event's name, is left out of the comparison. The list must match as a
  // whole: two events, in this order, and no others.
  expect(log.mock.calls.map(([code, , screen, values]) => [code, screen, values])).toEqual([
    ["005", "quick_ecommerce", expect.objectContaining({ id: 2 })],
    ["004", "quick_ecommerce_vendor_page", expect.objectContaining(vendor)],
  ]);
  expect(logOpened.mock.calls).toEqual([["Landing_Product_click", expect.anything()]]);
  // One matching request is enough here; others for other counters may have been sent as well.
  expect(await bodies("/api/quick-ecommerce/productDetail")).toContainEqual({
    store: expect.any(Number),
    quickEcommerceId: 2,
  });
});

test("a category opens with what stands on its shelf", async () => {
  await startApp({ store: NEAR });
  await openPage("/quick_ecommerce");
  await button("Hải sản").click();
  await expect.element(page.getByText("Giao đến nhà trong vòng 1 giờ.")).toBeVisible();
  await expect.element(page.getByRole("article").first()).toBeVisible();
  const asked = await sandbox.requests("/api/order2/list-product-quick-ecommerce");
  // The last request is the one for the opened category, and it must hold these two fields only.
  expect(asked.at(-1)?.body).toEqual({ store: expect.any(Number), category: 14 });
});

// The two sides of the limit: seven categories are one too few, eight are just enough.
test.each([
  [7, 0],
  [8, 1],
])("%i categories make %i strips", async (count, strips) => {
  await startApp({ store: NEAR });
  const categories = Array.from({ length: count }, (_, id) => ({ id, name: `Kệ ${id}` }));
  await sandbox.fail({ path: CATEGORIES, body: { categories } });
  await openPage("/quick_ecommerce");
  // Waiting for the other headings comes first. Otherwise the row that expects no strip would pass
  // before the page had loaded anything.
  await expect.element(heading("Tất cả sản phẩm")).toBeInTheDocument();
  await expect.element(heading("Bộ sưu tập")).toBeInTheDocument();
  await expect.poll(() => heading("Danh mục").elements().length).toBe(strips);
});

test("banners that can't be had are asked for again with a tap", async () => {
  await startApp({ store: NEAR });
  // With `times: 0` the fault has no end of its own and lasts until `heal` is called.
  await sandbox.fail({ path: HIGHLIGHTS, status: 500, times: 0 });
  await openPage("/quick_ecommerce");
  const retry = button(/Chạm để thử lại/);
  await expect.element(retry).toBeVisible();
  expect(heading("Bộ sưu tập").elements()).toHaveLength(0);
  await sandbox.heal();
  // The failed requests from opening the page are dropped, so the count below covers only what the
  // tap sets off.
  await sandbox.forgetRequests();
  await retry.click();
  await expect.element(button("Giải nhiệt mùa hè")).toBeInTheDocument();
  // The strips further down ask for theirs, too.
  const asked = (await bodies(HIGHLIGHTS)).filter(body => (body as { type: number }).type === 2);
  expect(asked).toHaveLength(1);
});

test("whoever goes to a store that is too far away learns so, and leaves the fast delivery", async () => {
  await startApp({ store: NEAR });
  // The home page is opened first, so that there is one to land on when the fast delivery closes.
  await openPage("/home");
  void navigator.push("/quick_ecommerce");
  await expect.element(heading("Tất cả sản phẩm")).toBeInTheDocument();
  // The store changes while the page is open; the page has to notice this by itself.
  await read(ListStore).saveStoreID(FAR);
  await expect
    .element(page.getByText(/nằm ngoài khu vực giao nhanh của Zu! Thủ Đức \(10\.\d km\)/))
    .toBeVisible();
  expect(navigator.pageName).toBe("/home");
});

test("a guest is asked to sign in before choosing an address", async () => {
  await startApp({ store: NEAR });
  await openPage("/quick_ecommerce");
  // The three dots stand where the address would be, as a guest has none chosen.
  await button("Giao nhanh 1 giờ ...").click();
  await expect.element(page.getByText("Vui lòng đăng nhập để thay đổi địa chỉ giao hàng.")).toBeVisible();
});

test("a member sees where things go, and learns that another address is too far away", async () => {
  await startApp({ member: "0912345678", store: 1 });
  // The back end's check says yes, so the page stays open. The warning at the end comes instead
  // from the distance that the address bar works out from the coordinates of address and store.
  await sandbox.fail({ path: "/api/quick-ecommerce/checkDistanceAvailable", body: { status: true } });
  await openPage("/quick_ecommerce");
  await button(/^Giao nhanh 1 giờ 12 Nguyễn Sơn/).click();
  await button("Địa chỉ 2").click();
  await button("Xác nhận").click();
  await expect.element(button(/^Địa chỉ nằm ngoài phạm vi giao nhanh. 35 Xuân Thủy/)).toBeVisible();
});

test("a store that doesn't sell online says so, and asks for nothing", async () => {
  await startApp({ store: STORE_WITHOUT_SHOP });
  await openPage("/quick_ecommerce");
  await expect.element(page.getByText("Sắp ra mắt", { exact: true })).toBeVisible();
  // Looked at only once the message is visible, when the page has already decided what to show.
  expect(await sandbox.requests(CATEGORIES)).toHaveLength(0);
});
