/*
 * Runs the checkout in a browser against a sandbox back end and checks what becomes of an order
 * for several ways to pay and outcomes. Before each test a checkout is opened and window.open is
 * replaced, so that addresses meant for other apps are only recorded. The tests tap buttons by
 * their labels, let answer() play the payment service, and then compare the screen with the back
 * end's orders, the lines in the cart and the purchases that were logged.
 */
import { beforeEach, expect, type MockInstance, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import { http } from "~/core/http";
import { read } from "~/core/read";
import { settings } from "~/core/settings";
import { memberStorage } from "~/core/storage/memberStorage";
import { text } from "~/locale/AppTranslations";
import { receiveFrom } from "~/platform/sandboxPhone";
import { PointPayment } from "~/provider/checkout/PointPayment";
import { OrderRepository } from "~/repository/checkout/OrderRepository";
import { button, linesInCart, openCheckout, orderButton, orders } from "~/testing/openCheckout";
import { sandbox } from "~/testing/sandbox";
import { navigator } from "~/ui/navigator/Navigator";
import { followDynamicLinks } from "~/views/navigation/dynamicLinks";

// The home does so too: each link arrives twice.
followDynamicLinks();
// The browser's own reportError raises an error event on the window, which Vitest takes for an
// uncaught error. With the stub, a failure that a test provokes can be reported without failing
// the run.
vi.stubGlobal("reportError", vi.fn());

/** What opens other apps. */
let opened: MockInstance<typeof window.open>;

beforeEach(async () => {
  await openCheckout();
  // No window opens; the address stays in the mock's calls, where answer() finds it. Browsers give
  // null for a blocked window as well.
  opened = vi.spyOn(window, "open").mockReturnValue(null);
  // Registered for the test that is about to run, so that each one counts its opened windows from
  // zero.
  onTestFinished(() => void opened.mockRestore());
  onTestFinished(receiveFrom(settings.endpoint));
});

/** How many the chain was told of. */
async function purchases(): Promise<number> {
  const events = await sandbox.requests("/services/analytics/logEvent");
  return events.filter(({ body }) => (body as { name: string }).name === "purchase").length;
}

/** Pays, or doesn't, on the page that a payment service has opened beside the app, or in it. */
async function answer(outcome: string): Promise<void> {
  const frame = () => document.querySelector<HTMLIFrameElement>("iframe[title='Thanh toán đơn hàng']");
  await expect.poll(() => opened.mock.calls.length > 0 || frame()).toBeTruthy();
  // The latest window is the one that is answered. Once a test has opened a window, the frame
  // isn't tried any more; only without one does the function go on to the page in the app.
  const [address] = opened.mock.calls.at(-1) ?? [];
  // Sends the outcome as a form field straight to the recorded address, without showing that page.
  if (address) return void (await fetch(address, { method: "POST", body: new URLSearchParams({ outcome }) }));
  // A frame's document can be read only if it has the app's own origin. Otherwise contentDocument
  // is null and the poll below runs out of time.
  const choice = () => frame()?.contentDocument?.querySelector<HTMLElement>(`[value=${outcome}]`);
  await expect.poll(choice).toBeTruthy();
  // A page that has only just come may lose the first tap.
  const tap = () => {
    choice()?.click();
    return choice();
  };
  // Taps every 400 ms until the button is gone, be it that the page has moved on or that the frame
  // was taken away.
  await expect.poll(tap, { interval: 400 }).toBeFalsy();
}

// Each row has a name for the title, the label to tap, the outcome to report and the words to be
// seen. The same outcome can read differently: "cancelled" is named as such for ZaloPay, but is
// shown as a payment without success for MoMo.
test.each([
  ["MoMo", "Ví MoMo", "paid", "Đặt hàng thành công"],
  ["MoMo", "Ví MoMo", "cancelled", "Thanh toán chưa thành công"],
  ["ZaloPay", "Ví ZaloPay", "paid", "Thanh toán thành công"],
  ["ZaloPay", "Ví ZaloPay", "cancelled", "Đã hủy giao dịch"],
  ["ZaloPay", "Ví ZaloPay", "failed", "Giao dịch thất bại"],
  ["a VNPay code", "Quét mã VNPay QR", "paid", "Theo dõi đơn hàng"],
  ["a VNPay code", "Quét mã VNPay QR", "failed", "Thanh toán chưa thành công"],
  ["a foreign card", "Thẻ quốc tế", "paid", "Đặt hàng thành công"],
  ["a foreign card", "Thẻ quốc tế", "failed", "Thanh toán chưa thành công"],
  ["a foreign card", "Thẻ quốc tế", "cancelled", "Thanh toán chưa thành công"],
])("an order with %s (%s) that is %s shows: %s", async (_, method, outcome, seen) => {
  await button(method).click();
  await orderButton().click();
  await answer(outcome);
  await expect.element(page.getByText(seen).last()).toBeVisible();
  const isPaid = outcome === "paid";
  // Only a paid order empties the cart. Otherwise its one line stays for the next try.
  await expect.poll(linesInCart).toBe(isPaid ? 0 : 1);
  // A payment that failed or was cancelled at the service doesn't call the order off: it is still
  // "placed" at the back end.
  expect(await orders()).toEqual([isPaid ? "paid" : "placed"]);
  await expect.poll(purchases).toBe(isPaid ? 1 : 0);
  // An open checkout makes a stack of two. Two after a payment means that the result took the
  // checkout's place; three means that it lies on top, so that going back leads to the checkout.
  expect(navigator.stack).toHaveLength(isPaid ? 2 : 3);

  // What is reported once more changes nothing, and the next try takes the place of one that failed.
  await sandbox.link("https://www.my-zu.example/payment?resultCode=0&message=Successful.", "background");
  // The second report must not log the purchase again, so the count stays at 1.
  if (isPaid) expect([await orders(), await purchases()]).toEqual([["paid"], 1]);
});

test("a payment that is left is called off, and so is one that failed when the next order goes out", async () => {
  await button("Thẻ quốc tế").click();
  await orderButton().click();
  await expect.element(page.getByRole("heading", { name: "Thanh toán đơn hàng" })).toBeVisible();
  navigator.back();
  // The back end calls it off, but the app must ask whether it has.
  await sandbox.fail({ path: "/api/order2/cancel", drop: "answer" });
  // Confirms the question that going back has raised. The next button closes the message of
  // success; it speaks of another way to pay because the checkout is still open underneath.
  await button("Hủy thanh toán").click();
  await button("Đổi cách thanh toán").click();
  await expect.poll(() => document.querySelector("iframe")).toBeNull();
  expect(await orders()).toEqual(["cancelled"]);

  await button("Ví ZaloPay").click();
  await orderButton().click();
  await answer("failed");
  await button("Thử lại").click();
  await button("Thanh toán khi nhận hàng").click();
  // The failed ZaloPay order still waits at this point. Sending the next one is what calls it off.
  await orderButton().click();
  await expect.element(page.getByText("Đặt hàng thành công")).toBeVisible();
  // The newest comes first: the one paid at the door, then the failed one, then the one that was
  // left.
  expect(await orders()).toEqual(["placed", "cancelled", "cancelled"]);
});

test("where a payment page can't be reached, there is another try and another way to pay", async () => {
  // Only one call fails. The spy keeps the real method for those that follow, so the app can reach
  // the back end again.
  const reach = vi.spyOn(http, "reach").mockRejectedValueOnce(new TypeError("Failed to fetch"));
  onTestFinished(() => reach.mockRestore());
  await button("Thẻ quốc tế").click();
  await orderButton().click();
  await expect.element(button(/Chạm để thử lại/)).toBeVisible();
  // Unlike going back, this way out calls the order off without asking first.
  await button("Đổi cách thanh toán").click();
  await expect.element(orderButton()).toBeVisible();
  expect(await orders()).toEqual(["cancelled"]);
});

test("an order that waits for its payment is paid at the same address, or in another way", async () => {
  await button("Ví MoMo").click();
  await orderButton().click();
  await expect.element(page.getByText(/^Đơn hàng \d+ đang chờ thanh toán/)).toBeVisible();
  await button("Tiếp tục thanh toán").click();
  await expect.poll(() => opened.mock.calls).toHaveLength(2);
  // Going on with the payment reuses the address that the order came with; it doesn't send a
  // second order.
  expect(opened.mock.calls[1]).toEqual(opened.mock.calls[0]);

  await button("Đổi cách thanh toán").click();
  await button("Thanh toán khi nhận hàng").click();
  await orderButton().click();
  await expect.element(page.getByText("Đặt hàng thành công")).toBeVisible();
  expect(await orders()).toEqual(["placed", "cancelled"]);
});

test("nothing can be changed in a checkout whose order waits, until that is called off and gives its points back", async () => {
  read(PointPayment).setPointPayment(5000);
  await button("Ví MoMo").click();
  await orderButton().click();
  // With points in the payment the PIN is asked for before the order goes out.
  await page.getByRole("textbox", { name: text("pin_code") }).fill("258013");
  await button(text("confirm")).click();
  await expect.element(page.getByText(/^Đơn hàng \d+ đang chờ thanh toán/)).toBeVisible();
  // An inert ancestor keeps taps and focus from everything inside it. If the section isn't there
  // at all, the chain gives undefined instead of null, so that counts as not open, too.
  const isOpen = () => document.querySelector("#checkout-payment")?.closest("[inert]") === null;
  await expect.poll(() => navigator.stack.length).toBe(2);
  expect(isOpen()).toBe(false);
  await expect.element(page.getByText("Chi tiết thanh toán")).not.toBeInTheDocument();
  await button("Đổi cách thanh toán").click();
  await expect
    .element(page.getByText("Đã hủy thanh toán. Quý khách được hoàn lại 5,000 điểm."))
    .toBeVisible();
  await expect.poll(isOpen).toBe(true);
  await expect.element(page.getByText("Chi tiết thanh toán")).toBeInTheDocument();
});

test("no other order goes out as long as the one before can't be called off", async () => {
  await button("Ví MoMo").click();
  await orderButton().click();
  await expect.element(page.getByText(/^Đơn hàng \d+ đang chờ thanh toán/)).toBeVisible();
  await sandbox.fail({ path: "/api/order2/cancel", status: 500, times: 0 });
  await button("Đổi cách thanh toán").click();
  await expect.element(button("Thử lại")).toBeVisible();
  // Still the one order: the failed cancellation has neither changed it nor let another one out.
  expect(await orders()).toEqual(["placed"]);
  await sandbox.heal();
  // This tries the cancellation again, not the payment. It works now, and the checkout is free for
  // the next order.
  await button("Thử lại").click();
  await orderButton().click();
  await expect.poll(orders).toEqual(["placed", "cancelled"]);
});

test("an order that the chain has called off isn't paid any more", async () => {
  await button("Ví MoMo").click();
  await orderButton().click();
  await expect.element(page.getByText(/^Đơn hàng \d+ đang chờ thanh toán/)).toBeVisible();
  const [{ id }] = await sandbox.orders();
  // Goes to the repository directly, past OpenOrder, so the app learns of it only when it looks
  // again.
  await OrderRepository.cancelOrder(id);
  await button("Tiếp tục thanh toán").click();
  await expect.element(page.getByText("Đã hủy", { exact: true })).toBeVisible();
  navigator.back();
  await expect.element(orderButton()).toBeVisible();
  // The one call is from when the order was sent. Before going on, the app looked again, found the
  // order off and opened nothing.
  expect(opened).toHaveBeenCalledOnce();
});

test.each(["Ví MoMo", "Ví ZaloPay", "Quét mã VNPay QR", "Thẻ quốc tế"])(
  "who pays with %s for an order that was called off meanwhile reads so, and finds whom to call",
  async method => {
    await button(method).click();
    await orderButton().click();
    // The tap is over before the order has arrived, so its id can be read only after this wait.
    await expect.poll(orders).toEqual(["placed"]);
    const [{ id }] = await sandbox.orders();
    await OrderRepository.cancelOrder(id);
    await answer("paid");
    await expect.element(page.getByText("Đã hủy", { exact: true })).toBeVisible();
    await expect.element(button("Gọi tổng đài")).toBeVisible();
    // Money that comes for a cancelled order makes no sale: the cart keeps its line and no
    // purchase is logged.
    expect(linesInCart()).toBe(1);
    expect(await purchases()).toBe(0);
    navigator.back();
    await expect.element(orderButton()).toBeVisible();
  },
);

test("an order that waits for its payment is called off on its own page, too", async () => {
  await button("Ví MoMo").click();
  await orderButton().click();
  await expect.element(page.getByText(/^Đơn hàng \d+ đang chờ thanh toán/)).toBeVisible();
  const [{ id: order }] = await sandbox.orders();
  void navigator.push("/ecm-tracking-order-view", { order, status: 0 });
  await button("Hủy thanh toán").click();
  // The page's button and the dialog's have the same label, so this one is looked for inside the
  // dialog.
  await page.getByRole("dialog").getByRole("button", { name: "Hủy thanh toán" }).click();
  await expect.element(page.getByText("Đã hủy thanh toán")).toBeVisible();
  await expect.element(page.getByText("Đã hủy", { exact: true })).toBeVisible();
  expect(await orders()).toEqual(["cancelled"]);
});

test("a payment that fails on the order's own page leads back there, and to no bill of an order that is off", async () => {
  await button("Thẻ quốc tế").click();
  await orderButton().click();
  await expect.element(page.getByRole("heading", { name: "Thanh toán đơn hàng" })).toBeVisible();
  // Leaves the payment page without a question and without calling the order off, so the order's
  // own page can still offer to go on.
  navigator.popUntil("/home");
  await expect.poll(() => document.querySelector("iframe")).toBeNull();
  const [{ id: order }] = await sandbox.orders();
  void navigator.push("/ecm-tracking-order-view", { order, status: 0 });
  await button("Tiếp tục thanh toán").click();
  await answer("failed");
  await button("Thử lại").click();
  // The checkout was left before, so the way back from the failure ends at the order's page.
  await expect
    .poll(() => navigator.stack.map(({ name }) => name))
    .toEqual(["/home", "/ecm-tracking-order-view"]);
  await expect.poll(() => document.querySelector("iframe")).toBeNull();
  await button("Tiếp tục thanh toán").click();
  await answer("paid");
  await expect.element(page.getByText("Đặt hàng thành công")).toBeVisible();
  // Both tries were for the same order, hence a single entry.
  expect(await orders()).toEqual(["paid"]);
});

test("a link that calls an order paid counts once the back end says so too", async () => {
  await button("Ví MoMo").click();
  await orderButton().click();
  await expect.poll(() => opened.mock.calls.length).toBe(1);
  await sandbox.link("https://www.my-zu.example/payment?resultCode=0&message=Successful.", "background");
  await expect.element(page.getByText("Đang kiểm tra thanh toán")).toBeVisible();
  // The link claims success, but the back end doesn't know of a payment yet. Until it does, the
  // cart must keep its line.
  expect(linesInCart()).toBe(1);
  await answer("paid");
  await expect.element(page.getByText("Đặt hàng thành công")).toBeVisible();
  expect(linesInCart()).toBe(0);
});

test("whoever has left the checkout when a payment fails gets back to where they were", async () => {
  await button("Ví ZaloPay").click();
  await orderButton().click();
  await expect.poll(() => opened.mock.calls.length).toBe(1);
  // Takes the checkout off the stack while the payment is still under way, so its failure arrives
  // with the home on top.
  navigator.popUntil("/home");
  await answer("failed");
  await expect.element(page.getByText("Giao dịch thất bại")).toBeVisible();
  await button("Thử lại").click();
  await expect.poll(() => navigator.pageName).toBe("/home");
});

test("what the phone has no room to write down is only ordered at the door", async () => {
  // A false from keep makes the app believe that the order couldn't be written down.
  const keep = vi.spyOn(memberStorage, "keep").mockResolvedValue(false);
  onTestFinished(() => keep.mockRestore());
  await button("Ví MoMo").click();
  await orderButton().click();
  await expect.element(page.getByText(/^Điện thoại đã hết bộ nhớ/)).toBeVisible();
  // The refusal comes before anything is sent, so the back end has no order at all.
  expect(await orders()).toEqual([]);
  await button("Thanh toán khi nhận hàng").click();
  await orderButton().click();
  await expect.element(page.getByText("Đặt hàng thành công")).toBeVisible();
  // Paying at the door works although keep still gives false.
  expect(await orders()).toEqual(["placed"]);
});

test("no link from outside can empty the cart while no payment is awaited", async () => {
  await sandbox.link("https://www.my-zu.example/payment?resultCode=0&message=Successful.", "background");
  await sandbox.push({ type: "linktonotiview", value: "0" });
  // The push is sent after the link. Waiting for the page that it opens gives the link time to
  // take effect before the cart is read.
  await expect.poll(() => navigator.pageName).toBe("/notification");
  expect(linesInCart()).toBe(1);
});
