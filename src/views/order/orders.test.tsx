/*
 * Follows orders in a browser from the list to their own page, with the sandbox as back end and
 * pushes fed straight to the notification handler. The expected texts are those of the Vietnamese
 * interface. Several tests clear the recorded requests first, so that what they count afterwards
 * comes from the step under test alone.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { leaveAndComeBack } from "~/platform/leaveAndComeBack";
import { ReceiveNotificationHandler } from "~/provider/notification/ReceiveNotificationHandler";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";
import { linkToPurchaseHistory } from "./linkToPurchaseHistory";

const HISTORY = "/api/order2/get-history";
const button = (name: string) => page.getByRole("button", { name, exact: true });
/**
 * The value is the order's id and its status: "700231_3" moves order 700231 to step 3, which reads
 * "Đang giao hàng".
 */
const push = (value: string) =>
  ReceiveNotificationHandler.notificationReceivedHandler({ type: "linktopurchasehistory", value });

/**
 * Undefined until the page has drawn a current step, so it is polled and not read just once.
 */
const step = () => document.querySelector('[aria-current="step"]')?.lastChild?.textContent;

test("an order is followed from the list, and its step moves with a push", async () => {
  await startApp({ member: "0912345678" });
  await openPage("/ecm-history", { isInstant: true });
  await expect.element(page.getByText("Mã đơn hàng: 700231")).toBeVisible();
  await button("Xem chi tiết").click();
  await expect.poll(step).toBe("Đã xác nhận");
  push("700999_4");
  await expect.element(page.getByText("Đơn hàng 700999: ")).toBeVisible();
  // News of another order are announced, but the step of the order on the page must stay.
  expect(step()).toBe("Đã xác nhận");
  push("700231_3");
  await expect.poll(step).toBe("Đang giao hàng");
  // Whoever looks again sees what the back end says now.
  (button("Tải lại").last().element() as HTMLElement).click();
  // The push changed only what the page shows. The sandbox still has the order as confirmed, so
  // loading again takes the step back.
  await expect.poll(step).toBe("Đã xác nhận");

  // The list is asked for anew afterwards.
  await sandbox.forgetRequests();
  await button("Quay lại").last().click();
  // One request, not one for each step: the list in sight is reloaded, while the others are just
  // emptied.
  await expect.poll(async () => (await sandbox.requests(HISTORY)).length).toBe(1);
});

test("who follows a push from the list of orders isn't asked there whether to look at the order", async () => {
  await startApp({ member: "0912345678" });
  await openPage("/ecm-history", { isInstant: true });
  await expect.element(page.getByText("Mã đơn hàng: 700231")).toBeVisible();
  push("700231_3");
  await expect.element(page.getByRole("dialog")).toBeVisible();
  // This plays the tap on the message itself, which opens the order while the question is still
  // standing over the list.
  linkToPurchaseHistory("700231_3");
  await expect.poll(step).toBeDefined();
  navigator.back();
  // Were the question left in the stack, it would still lie over the list after going back.
  expect(navigator.stack.map(({ name }) => name)).toEqual(["/ecm-history"]);
});

test("who comes back to the app sees how far the orders are by now", async () => {
  await startApp({ member: "0912345678" });
  await openPage("/ecm-history", { isInstant: true });
  await expect.element(page.getByText("Mã đơn hàng: 700231")).toBeVisible();
  await sandbox.forgetRequests();
  // The app may not listen yet.
  const asked = () => {
    leaveAndComeBack();
    return sandbox.requests(HISTORY);
  };
  // Each poll leaves and comes back again, until one return has led to a request.
  await expect.poll(asked).not.toEqual([]);

  await button("Xem chi tiết").click();
  await expect.poll(step).toBe("Đã xác nhận");
  push("700231_3");
  await expect.poll(step).toBe("Đang giao hàng");
  leaveAndComeBack();
  // The pushed step gives way to the sandbox's, which shows that the order's page also loads again
  // on a return.
  await expect.poll(step).toBe("Đã xác nhận");
});

// `isInstant` is left out, so the page must find the kind by itself. At step 1 the standard list
// has orders and stays; at step 3 it is empty, and the instant list with 700230 takes over.
test.each([
  ["the standard deliveries", 1, "700226", "Giao hàng tiêu chuẩn"],
  ["the fast ones, where they alone are at that step", 3, "700230", "Giao nhanh 1 giờ"],
])("the list opens with %s", async (_, tab, order, kind) => {
  await startApp({ member: "0912345678" });
  await openPage("/ecm-history", { tab });
  await expect.element(page.getByText(`Mã đơn hàng: ${order}`)).toBeVisible();
  await expect.element(button(kind)).toHaveAttribute("aria-pressed", "true");
});

/**
 * The steps that an order brought to the member and one fetched at the store have in common.
 */
const WAY = ["Chờ xác nhận", "Đã xác nhận", "Đang chuẩn bị"];

// The number counts the steps signed as done, and the last text is the current one. Order 700230
// has three done and stands at the fourth of five. The fetched order has all four done, its
// current one included, while a cancellation is current without being done.
test.each([
  ["is brought", 700230, [...WAY, "Đang giao hàng", "Đã giao"], 3, "Đang giao hàng"],
  ["was fetched", 700204, [...WAY, "Đã nhận hàng"], 4, "Đã nhận hàng"],
  ["was called off", 700197, ["Chờ xác nhận", "Đã hủy"], 1, "Đã hủy"],
])("the road of an order that %s", async (_, order, road, done, here) => {
  await startApp({ member: "0912345678" });
  await openPage("/ecm-tracking-order-view", { order, status: 0 });
  await expect.element(page.getByText(`${order}`, { exact: true })).toBeVisible();
  const steps = [...document.querySelectorAll("ol > li")];
  expect(steps.map(step => step.lastChild?.textContent)).toEqual(road);
  expect(steps.filter(step => step.matches("[data-sign=done]"))).toHaveLength(done);
  expect(steps.find(step => step.matches("[aria-current]"))?.lastChild?.textContent).toBe(here);
  // A fetched order has no delivery distance and names the pickup at the store instead.
  const isFetched = order === 700204;
  expect(page.getByText(/Khoảng cách/).elements()).toHaveLength(isFetched ? 0 : 1);
  await expect
    .element(page.getByText(isFetched ? "Nhận tại cửa hàng" : /Giao hàng tận nơi|Giao nhanh 1 giờ/))
    .toBeVisible();
});

test("a step without orders doesn't say that the member has none at all", async () => {
  await startApp({ member: "0912345678" });
  // Naming the kind skips the search, so the empty standard step shows its text without waiting
  // for the instant list.
  await openPage("/ecm-history", { tab: 0, isInstant: false });
  await expect.element(page.getByText("Không có đơn hàng ở mục này")).toBeVisible();
});

test("a long list goes on with its second page, after a failure too", async () => {
  await startApp({ member: "0912345678" });
  await openPage("/ecm-history", { tab: 4, isInstant: true });
  // The failure is set before the switch, because that is what first draws the standard list. It
  // stays until `heal`, so the retry can only work afterwards.
  await sandbox.fail({ path: HISTORY, status: 500, times: 0 });
  await button("Giao hàng tiêu chuẩn").click();
  const retry = page.getByRole("button", { name: /thử lại/i });
  await expect.element(retry).toBeVisible();
  await sandbox.heal();
  await retry.click();
  await expect.element(page.getByText("Mã đơn hàng: 700184")).toBeVisible();
  // Bringing the last row into view is what asks for the next page. The closing text appears only
  // when nothing more is to come.
  page.getByText("Mã đơn hàng").last().element().scrollIntoView();
  await expect.element(page.getByText("Đã hiển thị tất cả đơn hàng.")).toBeInTheDocument();

  // What was looked at before is asked for anew.
  await button("Giao nhanh 1 giờ").click();
  await sandbox.forgetRequests();
  await button("Giao hàng tiêu chuẩn").click();
  // Switching back empties the lists of that kind, so the rows loaded before don't spare the
  // request.
  await expect.poll(async () => (await sandbox.requests(HISTORY)).length).toBeGreaterThan(0);
});

test("news of an order stand over the list, the latest only", async () => {
  await startApp({ member: "0912345678" });
  await openPage("/ecm-history", { isInstant: true });
  await expect.element(page.getByText("Mã đơn hàng: 700231")).toBeVisible();
  push("700231_2");
  // The second push arrives while the first question may still be open, and has to replace it.
  push("700230_4");
  await expect.element(page.getByRole("dialog").last()).toHaveTextContent("Đơn hàng 700230: ");
  await button("Xem đơn hàng").last().click();
  // The heading belongs to the order's page, so the answer has led there from the list.
  await expect.element(page.getByText("Thông tin đơn hàng")).toBeVisible();
});

test("an order that a push leads to leaves the one below it as it is", async () => {
  await startApp({ member: "0912345678" });
  await openPage("/home");
  linkToPurchaseHistory("700231_1");
  await expect.element(page.getByText("700231", { exact: true })).toBeVisible();
  // A different order gets a page of its own on top. The same number again would have reused the
  // open page.
  linkToPurchaseHistory("700184_4");
  await expect.element(page.getByText("700184", { exact: true })).toBeVisible();
  // Only the upper page goes, and the first order must still show its own data, though both were
  // loaded through one provider.
  navigator.pop();
  await expect.element(page.getByText("700184", { exact: true })).not.toBeInTheDocument();
  await expect.element(page.getByText("700231", { exact: true })).toBeVisible();
});

test("a guest is asked to sign in", async () => {
  await startApp();
  // The page of the test before may have asked last.
  await sandbox.forgetRequests();
  await openPage("/ecm-history", {});
  await expect.element(page.getByText(/đăng nhập/i).first()).toBeVisible();
  // The sign-in view replaces the lists, and the search for the kind waits for a member too, so a
  // guest causes no request.
  expect(await sandbox.requests(HISTORY)).toEqual([]);
});
