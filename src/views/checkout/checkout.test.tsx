import { beforeEach, expect, type MockInstance, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import { whenAllLoaded } from "~/core/ApiResponse";
import { provide, read } from "~/core/read";
import { settings } from "~/core/settings";
import { receiveFrom } from "~/platform/sandboxPhone";
import { AddressProvider } from "~/provider/address/AddressProvider";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { ListStore } from "~/provider/store/ListStore";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";
import type { Fault } from "../../../sandbox/core/Faults";
import { followDynamicLinks } from "../navigation/dynamicLinks";
// The first test would load it, which takes its time on a busy machine.
import "./ECMOnePageCheckout";

// The home does so too: each link arrives twice.
followDynamicLinks();
vi.stubGlobal("reportError", vi.fn());
const ORDER = "/api/loyalty/checkout/index";
const TOO_FAR_TO_BE_FAST = 2;
const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true }).last();
/** The button that orders, whoever is paid. */
const orderButton = () => button(/^(Đặt hàng|Thanh toán)$/);
const linesInCart = () => read(ECMProvider).cartProducts.length;

/** Every order of this test: whether it stands, and whether it is paid. */
async function orders(): Promise<string[]> {
  const placed = (await sandbox.orders()).filter(({ id }) => id > 700_300);
  return placed.map(({ status, payment }) =>
    status === 5 ? "cancelled" : payment.isPaid ? "paid" : "placed",
  );
}

/** Opens the checkout over the home, with a cart that can come within the hour. */
async function openCheckout(): Promise<void> {
  await openPage("/home");
  void navigator.push("/ecm-one-page-checkout-view");
  await expect.element(page.getByRole("heading", { name: "Phương thức thanh toán" })).toBeInTheDocument();
  const fastest = page.getByRole("button", { name: "Giao nhanh 1 giờ", exact: true }).first();
  await expect.element(fastest).toHaveAttribute("aria-pressed", "true");
}

/** Puts something into the cart of the current store that is dear enough to come within the hour. */
async function fillCart(): Promise<void> {
  const [apples] = (await ECMCategoryRepository.fetchProductList({}, 1))?.products ?? [];
  read(ECMProvider).addNewProduct(apples, 6);
  await read(ECMProvider).saveTemporaryCart();
}

/** What opens other apps. */
let opened: MockInstance<typeof window.open>;

beforeEach(async () => {
  vi.restoreAllMocks();
  opened = vi.spyOn(window, "open").mockReturnValue(null);
  await startApp({ member: "0912345678", store: 1 });
  onTestFinished(receiveFrom(settings.endpoint));
  await fillCart();
  await openCheckout();
});

test.each<[string, Fault | undefined, string, string[]]>([
  ["comes", undefined, "Đặt hàng thành công", ["placed"]],
  ["is late", { path: ORDER, delay: 1500 }, "Đặt hàng thành công", ["placed"]],
  ["gets lost", { path: ORDER, drop: "answer" }, "Đặt hàng thành công", ["placed"]],
  ["can't be read", { path: ORDER, body: "<html>" }, "Chưa rõ đơn hàng đã được đặt hay chưa", []],
  [
    "is a refusal",
    { path: ORDER, status: 500, body: { status: "error", message: "unexpected_error_gift_stock" } },
    "Quà tặng kèm đã thay đổi hoặc không còn đủ. Vui lòng kiểm tra lại giỏ hàng.",
    [],
  ],
  [
    "says that the service is off",
    { path: ORDER, status: 299, body: {} },
    "Hệ thống thành viên đang bảo trì",
    [],
  ],
])(
  "of two taps one counts, and the shopper knows how it stands, when the answer %s",
  async (_, fault, seen, expected) => {
    if (fault) await sandbox.fail(fault);
    const confirm = orderButton().element() as HTMLElement;
    confirm.click();
    confirm.click();
    await expect.element(page.getByText(seen).first()).toBeVisible();
    expect(await orders()).toEqual(expected);
    expect(await sandbox.requests(ORDER)).toHaveLength(1);
    expect(linesInCart()).toBe(seen === "Đặt hàng thành công" ? 0 : 1);
  },
);

test("the second tap on a button that closes what lies over the checkout orders nothing", async () => {
  const confirm = orderButton().element().parentElement as HTMLElement;
  const taken: string[] = [];
  confirm.addEventListener("animationstart", () => taken.push(getComputedStyle(confirm).pointerEvents));
  await button("Thay đổi").click();
  await expect.poll(() => navigator.stack.length).toBe(3);
  navigator.back();
  await expect.poll(() => taken).toContain("none");
});

test("when the app was closed before the answer came, the shopper looks at the orders before the next one", async () => {
  const sent = {
    total: 0,
    paymentType: "cod",
    isInstantDelivery: true,
    storeId: 1,
    storeName: "",
    lines: [],
  } as const;
  read(OpenOrder).set({ ...sent, lines: [] });
  provide(OpenOrder, new OpenOrder());
  await orderButton().click();
  await button("Lịch sử đơn hàng").click();
  await expect.element(page.getByText("Chưa có đơn hàng")).toBeVisible();
  expect(await sandbox.requests(ORDER)).toEqual([]);

  // Who has seen them may want another one.
  void navigator.push("/ecm-one-page-checkout-view");
  await expect.element(orderButton()).toBeVisible();
  await whenAllLoaded();
  await orderButton().click();
  await expect.element(page.getByText("Đặt hàng thành công")).toBeVisible();
  expect(await orders()).toEqual(["placed"]);
});

test.each([
  ["the address book", "/api/loyalty/list-address"],
  ["the times of delivery", "/api/order2/getBookingTime"],
])("where %s can't be had, the button says so, and asks again", async (_, path) => {
  navigator.popUntil("/home");
  provide(AddressProvider, new AddressProvider());
  provide(ECMTimeProvider, new ECMTimeProvider());
  await sandbox.fail({ path, status: 500, times: 0 });
  void navigator.push("/ecm-one-page-checkout-view");
  await orderButton().click();
  await expect.element(page.getByText(/^Chưa tải được thông tin giao nhận/)).toBeVisible();
  await button("Đã hiểu").click();
  await sandbox.heal();
  await orderButton().click();
  // What the delivery costs wasn't in sight.
  await expect.element(page.getByText("Tổng thanh toán đã thay đổi. Vui lòng kiểm tra lại.")).toBeVisible();
});

test("a fee that has changed is asked for anew, and nobody pays more than they have seen", async () => {
  await sandbox.fail({ path: ORDER, status: 500, body: { status: "error", message: "fee_delivery_wrong" } });
  // Later than a slow machine's next tap.
  await sandbox.fail({ path: "/api/order2/getDistanceFee", delay: 6000 });
  await orderButton().click();
  await button("Đồng ý").click();
  await orderButton().click();
  await expect.element(page.getByText("Tổng thanh toán đã thay đổi. Vui lòng kiểm tra lại.")).toBeVisible();
  expect(await orders()).toEqual([]);
  await orderButton().click();
  await expect.element(page.getByText("Đặt hàng thành công")).toBeVisible();
  expect(await orders()).toEqual(["placed"]);
});

test("whoever changes the store on the way orders from the new one, on its terms", async () => {
  await read(ListStore).saveStoreID(TOO_FAR_TO_BE_FAST);
  await fillCart();
  await expect.element(page.getByText("Địa chỉ nằm ngoài phạm vi giao nhanh.")).toBeVisible();
  await expect.element(button("Giao hàng tận nơi")).toHaveAttribute("aria-pressed", "true");
  await page
    .getByRole("button", { name: /^(Thứ|Chủ nhật)/ })
    .first()
    .click();
  await button("10:00-12:00").click();
  await orderButton().click();
  await expect.element(page.getByText("Đặt hàng thành công")).toBeVisible();
  const [{ body }] = await sandbox.requests(ORDER);
  expect(body).toMatchObject({ store_site_code: 1102 });
});

test("an order whose answer got lost, like the list of orders, is the first that the shopper then sees there", async () => {
  await button("Nhận tại cửa hàng").click();
  await page
    .getByRole("button", { name: /^(Thứ|Chủ nhật)/ })
    .first()
    .click();
  await button("10:00-12:00").click();
  await sandbox.fail({ path: ORDER, drop: "answer" });
  await sandbox.fail({ path: "/api/order2/get-history", status: 500, times: 0 });
  await orderButton().click();
  await expect.element(page.getByText("Chưa rõ đơn hàng đã được đặt hay chưa")).toBeVisible();
  await sandbox.heal();
  await button("Lịch sử đơn hàng").click();
  const [placed] = await sandbox.orders();
  await expect.element(page.getByText(`Mã đơn hàng: ${placed.id}`)).toBeVisible();
  // Whoever fetches it must know where.
  await button("Xem chi tiết").click();
  await expect.element(page.getByRole("heading", { name: "Nơi nhận hàng" })).toBeVisible();
});

/** Pays, or doesn't, on the page that a payment service has opened beside the app, or in it. */
async function answer(outcome: string): Promise<void> {
  const frame = () => document.querySelector<HTMLIFrameElement>("iframe[title='Thanh toán đơn hàng']");
  await expect.poll(() => opened.mock.calls.length > 0 || frame()).toBeTruthy();
  const [address] = opened.mock.calls.at(-1) ?? [];
  if (address) return void (await fetch(address, { method: "POST", body: new URLSearchParams({ outcome }) }));
  const choice = () => frame()?.contentDocument?.querySelector<HTMLElement>(`[value=${outcome}]`);
  await expect.poll(choice).toBeTruthy();
  choice()?.click();
}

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
  await expect.poll(linesInCart).toBe(isPaid ? 0 : 1);
  expect(await orders()).toEqual([isPaid ? "paid" : "placed"]);

  // What is reported once more changes nothing, and the next try takes the place of one that failed.
  await sandbox.link("https://www.my-zu.example/payment?resultCode=0&message=Successful.", "background");
  if (isPaid) expect(await orders()).toEqual(["paid"]);
});

test("a payment that is left is called off, and so is one that failed when the next order goes out", async () => {
  await button("Thẻ quốc tế").click();
  await orderButton().click();
  await expect.element(page.getByRole("heading", { name: "Thanh toán đơn hàng" })).toBeVisible();
  navigator.back();
  // The back end calls it off, but the app must ask whether it has.
  await sandbox.fail({ path: "/api/order2/cancel", drop: "answer" });
  await button("Hủy thanh toán").click();
  await button("Đổi cách thanh toán").click();
  await expect.poll(() => document.querySelector("iframe")).toBeNull();
  expect(await orders()).toEqual(["cancelled"]);

  await button("Ví ZaloPay").click();
  await orderButton().click();
  await answer("failed");
  await button("Thử lại").click();
  await button("Thanh toán khi nhận hàng").click();
  await orderButton().click();
  await expect.element(page.getByText("Đặt hàng thành công")).toBeVisible();
  expect(await orders()).toEqual(["placed", "cancelled", "cancelled"]);
});

test("an order that waits for its payment is paid at the same address, or in another way", async () => {
  await button("Ví MoMo").click();
  await orderButton().click();
  await expect.element(page.getByText(/^Đơn hàng \d+ đang chờ thanh toán/)).toBeVisible();
  await button("Tiếp tục thanh toán").click();
  const addresses = opened.mock.calls.map(([address]) => address);
  expect(addresses).toEqual([addresses[0], addresses[0]]);

  await button("Đổi cách thanh toán").click();
  await button("Thanh toán khi nhận hàng").click();
  await orderButton().click();
  await expect.element(page.getByText("Đặt hàng thành công")).toBeVisible();
  expect(await orders()).toEqual(["placed", "cancelled"]);
});

test("a link that calls an order paid counts once the back end says so too", async () => {
  await button("Ví MoMo").click();
  await orderButton().click();
  await expect.poll(() => opened.mock.calls.length).toBe(1);
  await sandbox.link("https://www.my-zu.example/payment?resultCode=0&message=Successful.", "background");
  await expect.element(page.getByText("Đang kiểm tra thanh toán")).toBeVisible();
  expect(linesInCart()).toBe(1);
  await answer("paid");
  await expect.element(page.getByText("Đặt hàng thành công")).toBeVisible();
  expect(linesInCart()).toBe(0);
});

test("whoever has left the checkout when a payment fails gets back to where they were", async () => {
  await button("Ví ZaloPay").click();
  await orderButton().click();
  await expect.poll(() => opened.mock.calls.length).toBe(1);
  navigator.popUntil("/home");
  await answer("failed");
  await expect.element(page.getByText("Giao dịch thất bại")).toBeVisible();
  await button("Thử lại").click();
  await expect.poll(() => navigator.pageName).toBe("/home");
});

test("no link from outside can empty the cart while no payment is awaited", async () => {
  await sandbox.link("https://www.my-zu.example/payment?resultCode=0&message=Successful.", "background");
  await sandbox.push({ type: "linktonotiview", value: "0" });
  await expect.element(page.getByRole("tab", { name: "Thông báo" })).toHaveAttribute("aria-selected", "true");
  expect(linesInCart()).toBe(1);
});
