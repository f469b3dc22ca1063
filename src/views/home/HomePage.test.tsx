/*
 * Tests the home shell over time: the way back through its tabs, the return from a payment app,
 * and what is loaded anew after the app was away. `leaveAndComeBack` plays the absence and `sleep`
 * adds a night to it. Where the app may not listen yet, the absence is repeated within a poll
 * until it has an effect. Requests are forgotten before each step that counts them.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { Absences } from "~/core/Absences";
import { read } from "~/core/read";
import type { KnownOrder } from "~/model/checkout/SentOrder";
import { leaveAndComeBack } from "~/platform/leaveAndComeBack";
import { vnpay } from "~/platform/vnpay";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { BannerProvider } from "~/provider/home/BannerProvider";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { sentOrder } from "~/testing/sentOrder";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";
import { payOrder } from "../checkout/payment/payOrder";

const tab = (name: string) => page.getByRole("tab", { name });

beforeEach(async () => {
  await startApp();
  await openPage("/home");
  await expect.element(tab("Trang chủ")).toHaveAttribute("aria-selected", "true");
});

test("the back button leads to the first tab before it leaves the app", async () => {
  await tab("Tài khoản").click();
  await expect.element(page.getByRole("tabpanel", { name: "Tài khoản" })).toBeVisible();
  // `true` means that the app took the step itself, `false` that there is nothing left to go back
  // to.
  expect(navigator.back()).toBe(true);
  await expect.element(page.getByRole("tabpanel", { name: "Trang chủ" })).toBeVisible();
  expect(navigator.back()).toBe(false);
});

test("an order paid in another app is shown once, also when nothing is known of it", async () => {
  // The promise calls its function at once, so `fail` is the real one by the next line. Until it
  // is called, the order stays unanswered.
  let fail = () => {};
  const answer = new Promise<undefined>(resolve => (fail = () => resolve(undefined)));
  const load = vi.spyOn(ECMHistoryRepository, "loadTrackingOrder").mockReturnValue(answer);
  const order = sentOrder("vnpayqr", { state: "unpaid", id: 7, total: 0, vnpayQrUrl: "https://pay.test" });
  void read(OpenOrder).set(order);
  const pay = vi.spyOn(vnpay, "show").mockImplementation(async () => {
    // The payment app covers the shop, which a page sees as being hidden.
    Object.defineProperty(document, "hidden", { value: true, configurable: true });
    return 0;
  });
  payOrder(order as KnownOrder);
  // Before the payment app has been shown, it would prove little that nothing was loaded.
  await expect.poll(() => pay.mock.settledResults[0]?.type).toBe("fulfilled");
  expect(load).not.toHaveBeenCalled();
  leaveAndComeBack();
  await expect.poll(() => load.mock.calls).toEqual([[7]]);
  // The second return comes while the first answer is still due. It must neither ask again nor
  // open a second page: of the 3 calls below, one is from the first return and two are from the
  // page.
  leaveAndComeBack();
  fail();

  await expect.element(page.getByRole("heading", { name: "Theo dõi đơn hàng" })).toBeVisible();
  // The page asks too, and once more for what couldn't be had.
  await expect.poll(() => load.mock.calls).toHaveLength(3);
  leaveAndComeBack();
  // The page looks how far the order is by now, and no other one opens.
  await expect.poll(() => load.mock.calls).toHaveLength(4);
  expect(navigator.stack.map(entry => entry.name)).toEqual(["/home", "/ecm-tracking-order-view"]);
});

test.each([
  [0, "/api/loyalty/get-point/balance"],
  [4, "/api/order2/count-order"],
])("what the member has is asked for anew when the app comes back to tab %i", async (tab, path) => {
  await startApp({ member: "0912345678" });
  await openPage("/home", { tab });
  await expect.element(page.getByText("3 phiếu").last()).toBeVisible();
  // Opening the tab has asked for the same things, and these requests mustn't count as the answer
  // to a return.
  await sandbox.forgetRequests();
  // The app may not listen yet.
  const asked = () => {
    leaveAndComeBack();
    return sandbox.requests(path);
  };
  await expect.poll(asked).not.toEqual([]);
});

/** The shopper looks at the app again after a night. */
function sleep(): void {
  const go = () => vi.setSystemTime(Date.now() + 8 * 60 * 60_000);
  // The clock jumps at the first visibility change and not before the app is left. `once` keeps it
  // to one jump for each call, of 8 × 60 × 60,000 = 28,800,000 ms.
  document.addEventListener("visibilitychange", go, { once: true });
  leaveAndComeBack();
}

test("home isn't yesterday's for who was at the sign-in overnight", async () => {
  // Home has to be loaded before the night, or there would be nothing old to replace.
  await expect.element(page.getByRole("heading", { name: "Gợi ý cho Quý khách" })).toBeVisible();
  await openPage("/sign_in");
  // Just the date is faked. Timers run on, as the polls need them.
  vi.useFakeTimers({ toFake: ["Date"] });
  // The app may not listen yet.
  const nights = () => {
    sleep();
    return read(Absences).long;
  };
  await expect.poll(nights).toBeGreaterThan(0);
  await sandbox.forgetRequests();
  await openPage("/home");
  await expect.poll(() => sandbox.requests("/api/catalog/get-banner-by-store")).toHaveLength(1);
});

test("after a night home is loaded anew, however late the phone wakes up, and another tab when it is looked at", async () => {
  const BANNERS = "/api/catalog/get-banner-by-store";
  const CATEGORIES = "/api/order2/ListCategoryNew";
  const isThere = (name: string) => expect.element(page.getByRole("button", { name }).first()).toBeVisible();
  // The category tab is opened once before the night, so that it too has something that grows old.
  await tab("Danh mục").click();
  await isThere("Thêm vào giỏ");
  await tab("Trang chủ").click();
  await expect.element(page.getByRole("heading", { name: "Gợi ý cho Quý khách" })).toBeVisible();
  vi.useFakeTimers({ toFake: ["Date"] });
  await sandbox.forgetRequests();
  // The app may not listen yet.
  const askedForBanners = () => {
    sleep();
    return sandbox.requests(BANNERS);
  };
  // The poll may ask several times, so the connection has to stay broken until `heal`.
  await sandbox.fail({ path: BANNERS, drop: true, times: 0 });
  await expect.poll(askedForBanners).not.toEqual([]);
  // Waits for the failure to arrive, so that the requests counted below are new ones.
  await expect.poll(() => read(BannerProvider).banners.hasFailed).toBe(true);
  await sandbox.heal();
  await sandbox.forgetRequests();
  // Nobody leaves or comes back here: home has to ask again by itself once the connection works.
  await expect.poll(() => sandbox.requests(BANNERS)).toHaveLength(1);
  // The hidden tab waits until it is looked at, and then asks once.
  expect(await sandbox.requests(CATEGORIES)).toEqual([]);
  await tab("Danh mục").click();
  await isThere("Thêm vào giỏ");
  await expect.poll(() => sandbox.requests(CATEGORIES)).toHaveLength(1);
  const products = async () => (await sandbox.requests("/api/order2/listProduct")).map(({ body }) => body);
  // One request without a `filter_by` is enough. A null one would pass as well, since
  // `expect.anything()` doesn't match null.
  await expect.poll(products).toContainEqual(expect.not.objectContaining({ filter_by: expect.anything() }));
});
