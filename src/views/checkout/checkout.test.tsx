import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { whenAllLoaded } from "~/core/ApiResponse";
import { provide, read } from "~/core/read";
import { AddressProvider } from "~/provider/address/AddressProvider";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { ListStore } from "~/provider/store/ListStore";
import { button, fillCart, linesInCart, openCheckout, orderButton, orders } from "~/testing/openCheckout";
import { sandbox } from "~/testing/sandbox";
import { navigator } from "~/ui/navigator/Navigator";
import type { Fault } from "../../../sandbox/core/Faults";

vi.stubGlobal("reportError", vi.fn());
const ORDER = "/api/loyalty/checkout/index";
const TOO_FAR_TO_BE_FAST = 2;

beforeEach(openCheckout);

test.each<[string, Fault | undefined, string, string[]]>([
  ["comes", undefined, "Đặt hàng thành công", ["placed"]],
  ["is late", { path: ORDER, delay: 1500 }, "Đặt hàng thành công", ["placed"]],
  ["gets lost", { path: ORDER, drop: "answer" }, "Đặt hàng thành công", ["placed"]],
  [
    "is a gateway's",
    { path: ORDER, drop: "answer", status: 504, body: { message: "Endpoint request timed out" } },
    "Đặt hàng thành công",
    ["placed"],
  ],
  [
    "says that the back end has failed since",
    { path: ORDER, drop: "answer", status: 500, body: { message: "Internal server error" } },
    "Đặt hàng thành công",
    ["placed"],
  ],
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
  await sandbox.fail({ path: "/api/order2/get-history", status: 500, times: 0 });
  await orderButton().click();
  await button("Lịch sử đơn hàng").click();
  await expect.element(page.getByText(/^Không tải được dữ liệu/)).toBeVisible();

  // A list that didn't come hasn't told them anything.
  void navigator.push("/ecm-one-page-checkout-view");
  await expect.element(orderButton()).toBeVisible();
  await whenAllLoaded();
  await orderButton().click();
  await expect.element(button("Lịch sử đơn hàng")).toBeVisible();
  await sandbox.heal();
  await button("Lịch sử đơn hàng").click();
  await expect.element(page.getByText("Chưa có đơn hàng")).toBeVisible();
  await expect.poll(() => read(OpenOrder).order?.isSeen).toBe(true);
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
