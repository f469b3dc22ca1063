/*
 * Drives the checkout page in a browser against a sandbox back end, and checks that double taps,
 * lost answers and changes made elsewhere end in the right number of orders at the right price.
 * The page is opened before each test; a test then sets faults by request path and taps as a
 * shopper would. What the page says is held against the orders that the sandbox has and the
 * requests that it got. Tests and page share the providers behind read(), so loading has to be
 * over before a sum on the page can be relied on.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import { dataOf } from "~/core/Answer";
import { whenAllLoaded } from "~/core/ApiResponse";
import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { provide, read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import type { ECMProduct } from "~/model/product/ECMProduct";
import type { SelectableVouchers } from "~/model/voucher/SelectableVouchers";
import { readVoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { AddressProvider } from "~/provider/address/AddressProvider";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { ListStore } from "~/provider/store/ListStore";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { LoyaltyVoucherRepository } from "~/repository/voucher/LoyaltyVoucherRepository";
import { button, fillCart, linesInCart, openCheckout, orderButton, orders } from "~/testing/openCheckout";
import { sandbox } from "~/testing/sandbox";
import { sentOrder } from "~/testing/sentOrder";
import { navigator } from "~/ui/navigator/Navigator";
import type { Fault } from "../../../sandbox/core/Faults";
import { totalOf } from "../../../sandbox/order/Order";
import { describeVoucher, type Voucher, vouchers } from "../../../sandbox/voucher/vouchers";

// The real reportError raises an error event on window, which can fail the whole run. Here faults
// are provoked on purpose.
vi.stubGlobal("reportError", vi.fn());
const ORDER = "/api/loyalty/checkout/index";
const LIST = "/api/order2/get-history";
/**
 * The id of a store that the address is too far from for delivery within the hour.
 */
const TOO_FAR_TO_BE_FAST = 2;

// Tests count on the cart that this leaves: one line, which is still there after a refusal.
beforeEach(openCheckout);

// A fault with drop: "answer" lets the back end place the order and spoils only what comes back,
// so those rows expect "placed". A fault with just a body or status answers in the back end's
// stead, so no order exists. The row with status 504 thus ends in one order, one request and an
// empty cart, although the app was told of a failure.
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
    // Two native clicks on one element run in the same task, so the second comes while the first
    // is still waiting. Awaited clicks would let the page change in between.
    const confirm = orderButton().element() as HTMLElement;
    confirm.click();
    confirm.click();
    await expect.element(page.getByText(seen).first()).toBeVisible();
    expect(await orders()).toEqual(expected);
    // This also rules out that the app sends the order again by itself after a lost answer.
    expect(await sandbox.requests(ORDER)).toHaveLength(1);
    // The cart is emptied only where the order is known to be placed. In doubt or after a refusal
    // the line has to stay.
    expect(linesInCart()).toBe(seen === "Đặt hàng thành công" ? 0 : 1);
  },
);

test("when the app was closed before the answer came, the shopper looks at the orders before the next one", async () => {
  // The new OpenOrder stands for a restarted app: it can know of the sent order only from what was
  // stored, so set() has to be through first.
  await read(OpenOrder).set({ ...sentOrder("cod", { state: "sent" }), isInstantDelivery: true });
  provide(OpenOrder, new OpenOrder());
  await sandbox.fail({ path: LIST, status: 500, times: 0 });
  await orderButton().click();
  await button("Lịch sử đơn hàng").click();
  await expect.element(page.getByText(/^Không tải được dữ liệu/)).toBeVisible();

  // A list that didn't come hasn't told them anything.
  void navigator.push("/ecm-one-page-checkout-view");
  await expect.element(orderButton()).toBeVisible();
  await whenAllLoaded();
  // The failed list has left the order as "sent", so mayOrderAnother() tells of the unknown order
  // again and sends nothing.
  await orderButton().click();
  await expect.element(button("Lịch sử đơn hàng")).toBeVisible();
  await sandbox.heal();
  await button("Lịch sử đơn hàng").click();
  await expect.element(page.getByText("Không có đơn hàng ở mục này")).toBeVisible();
  expect(await sandbox.requests(ORDER)).toEqual([]);

  // Who has seen them may want another one.
  void navigator.push("/ecm-one-page-checkout-view");
  await expect.element(orderButton()).toBeVisible();
  await whenAllLoaded();
  await orderButton().click();
  await expect.element(page.getByText("Đặt hàng thành công")).toBeVisible();
  expect(await orders()).toEqual(["placed"]);
});

test.each(["GIAO15", "CHAO50"])("an order with %s costs what its checkout has shown", async code => {
  const cart = read(ECMProvider);
  const found = await ECMCategoryRepository.fetchProductList({ search: "gạo st25" }, 1);
  const rice = found?.products[0] as ECMProduct;
  cart.addNewProduct(rice, 1);
  await cart.saveTemporaryCart();
  // A gift with a price of its own, taken twice, makes the sum depend on product, gifts and
  // voucher at once.
  const paid = rice.gift?.list.find(({ price }) => price > 0);
  cart.changeGiftQuantity(rice, paid?.id as number, 2);
  const voucher = vouchers.find(voucher => voucher.code === code) as Voucher;
  await cart.chooseVouchers([readVoucherLoyalty(new JsonReader(describeVoucher(voucher, "vi", true)))]);
  await cart.settled();
  await whenAllLoaded();
  const gifts = cart.cartProducts.flatMap(({ gift }) => gift?.list ?? []);
  // Had the cart dropped the voucher or the gifts, the sums below could agree without testing
  // anything.
  expect(cart.vouchers.map(({ code }) => code)).toEqual([code]);
  expect(gifts).toContainEqual(expect.objectContaining({ id: paid?.id, count: 2 }));
  // Read before the tap, because the checkout gives way to the result. The parent's text is the
  // label followed directly by the sum, hence the concatenation at the end.
  const label = page.getByText(text("e_total_summary_price"), { exact: true }).element();
  const shown = label.parentElement?.textContent;
  await orderButton().click();
  await expect.element(page.getByText("Đặt hàng thành công")).toBeVisible();
  const [order] = await sandbox.orders();
  expect(shown).toBe(text("e_total_summary_price") + dong(totalOf(order)));
});

test("after an order with the member's own voucher nothing is told, and the next product stays", async () => {
  const told: string[] = [];
  // listen() returns the function that ends the listening, and onTestFinished calls it even if the
  // test fails.
  onTestFinished(events.cartRefused.listen(({ message }) => told.push(message)));
  const cart = read(ECMProvider);
  const { discount } = dataOf(await LoyaltyVoucherRepository.couponCheckout()) as SelectableVouchers;
  await cart.chooseVouchers(discount.filter(({ vouchersType }) => vouchersType === "FunderZuLoyalty"));
  expect(cart.vouchers).toHaveLength(1);
  await whenAllLoaded();
  // Kept from before the order, which empties the cart.
  const [line] = cart.cartProducts;
  await orderButton().click();
  await expect.element(page.getByText("Đặt hàng thành công")).toBeVisible();
  cart.addNewProduct(line, 1);
  await cart.saveTemporaryCart();
  const seenByOthers = dataOf(await ECMRepository.loadCartOnlineBaseStore());
  // Both the app's own cart and the one stored at the back end are checked. toMatchObject also
  // compares the length of an array, so a line left over from the order would show as a second
  // line or a higher count.
  for (const lines of [cart.cartProducts, seenByOthers?.listProduct])
    expect(lines).toMatchObject([{ id: line.id, count: 1 }]);
  expect(told).toEqual([]);
});

test("an order that may only be late is placed once more by nobody who doesn't want that", async () => {
  await sandbox.fail({ path: ORDER, body: "<html>" });
  await orderButton().click();
  await button("Lịch sử đơn hàng").click();
  await expect.element(page.getByText("Không có đơn hàng ở mục này")).toBeVisible();
  void navigator.push("/ecm-one-page-checkout-view");
  await expect.element(orderButton()).toBeVisible();
  await whenAllLoaded();
  // The list has shown no order, but the last one was sent a moment ago. With 10 seconds gone,
  // 10,000 is not above LATE, which is 300,000, so wantsAnother() asks first.
  await orderButton().click();
  await expect.element(page.getByText(/có thể vẫn đang được xử lý/)).toBeVisible();
  expect(await sandbox.requests(ORDER)).toHaveLength(1);
  // The fault was used up by the first order, so this one gets through without heal().
  await button("Đặt đơn mới").click();
  await expect.element(page.getByText("Đặt hàng thành công")).toBeVisible();
  expect(await orders()).toEqual(["placed"]);
});

test("who orders what another phone has added to hears that it costs something else", async () => {
  const cart = read(ECMProvider);
  // The home looks at it too, once it has shown itself.
  await expect.poll(() => sandbox.requests("/api/loyalty/cart/view")).toHaveLength(2);
  await cart.settled();
  const [line] = cart.cartProducts;
  // Saved through the repository, past ECMProvider, so the page still shows the old count.
  // confirmOrder notes the sums at the tap, loads the cart again and finds another products total.
  // A view still under way at this point could bring the new count too early.
  await ECMRepository.saveTempCartOnline(
    { lines: [{ ...line, count: line.count + 1 }], vouchers: [] },
    { storeId: 1 },
  );
  await orderButton().click();
  await expect.element(page.getByText("Tổng thanh toán đã thay đổi. Vui lòng kiểm tra lại.")).toBeVisible();
  expect(await sandbox.requests(ORDER)).toEqual([]);
});

test("a cart that another phone has ordered meanwhile isn't ordered once more", async () => {
  await ECMRepository.removeTemporaryCartOnline(1);
  await orderButton().click();
  await expect.element(page.getByText(text("e_your_cart_empty")).last()).toBeVisible();
  expect(await sandbox.requests(ORDER)).toEqual([]);
});

test.each([LIST, "/api/loyalty/cart/view"])(
  "whose session ends just before the order, by %s, orders nothing and reads it once",
  async path => {
    await sandbox.fail({ path, status: 401, body: {}, times: 0 });
    // The home may look at the cart too: nothing is waited for.
    (orderButton().query() as HTMLElement | null)?.click();
    await expect.poll(() => navigator.pageName).toBe("/sign_in");
    await whenAllLoaded();
    expect(await sandbox.requests(ORDER)).toEqual([]);
    expect(document.querySelector("[aria-live]")?.textContent).toBe("");
    // The sign-in is the sole page left, so going back can't lead to the checkout of a session
    // that has ended.
    expect(navigator.stack).toHaveLength(1);
  },
);

test("an order that is answered while another member is signed in waits for the one who has sent it", async () => {
  await sandbox.fail({ path: ORDER, delay: 1500 });
  await orderButton().click();
  // The member may change only once the order is out, or it would not be sent at all.
  await expect.poll(() => sandbox.requests(ORDER)).toHaveLength(1);
  const member = GlobalConfig.userInfoLoyalty as UserInfoLoyalty;
  const signIn = (customerId?: number) =>
    runInAction(() => (GlobalConfig.userInfoLoyalty = { ...member, customerId }));
  signIn(0);
  await expect.poll(orders).toEqual(["placed"]);
  await expect
    .poll(() => navigator.stack.map(({ name }) => name))
    .toEqual(["/home", "/ecm-one-page-checkout-view"]);
  // Another member gets to know nothing of the order. The one who sent it finds it as "done" after
  // signing in again.
  expect(await read(OpenOrder).look()).toBeUndefined();
  signIn(member.customerId);
  expect((await read(OpenOrder).look())?.state).toBe("done");
});

test.each([
  ["the address book", "/api/loyalty/list-address"],
  ["the times of delivery", "/api/order2/getBookingTime"],
])("where %s can't be had, the button says so, and asks again", async (_, path) => {
  navigator.popUntil("/home");
  // The providers from the first opening already hold their answers. New ones have to ask, and so
  // meet the fault.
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
  // The new fee is still on its way at this tap. confirmOrder notes the sum without it, waits for
  // it, and then stops because the total has grown. The third tap has seen the full sum and goes
  // through.
  await orderButton().click();
  await expect.element(page.getByText("Tổng thanh toán đã thay đổi. Vui lòng kiểm tra lại.")).toBeVisible();
  expect(await orders()).toEqual([]);
  await orderButton().click();
  await expect.element(page.getByText("Đặt hàng thành công")).toBeVisible();
  expect(await orders()).toEqual(["placed"]);
});

test("whoever changes the store on the way orders from the new one, on its terms", async () => {
  await read(ListStore).saveStoreID(TOO_FAR_TO_BE_FAST);
  // The cart is filled anew for the store just chosen.
  await fillCart();
  await expect.element(page.getByText("Địa chỉ nằm ngoài phạm vi giao nhanh.")).toBeVisible();
  await expect.element(button("Giao hàng tận nơi")).toHaveAttribute("aria-pressed", "true");
  // Away from instant delivery findMissing() asks for a day and a slot. Days are found by weekday
  // name, since the dates move on.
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

test.each<[string, Fault]>([
  ["fails", { path: LIST, status: 500 }],
  ["takes long", { path: LIST, delay: 6000 }],
])(
  "an order whose answer got lost is found by the list from the checkout's opening where the one before it %s",
  async (_, fault) => {
    await sandbox.fail(fault);
    // The fault above takes the list asked for just before the order. The one after the lost
    // answer comes through, and is compared with that from the opening.
    await sandbox.fail({ path: ORDER, drop: "answer" });
    await orderButton().click();
    await expect.element(page.getByText("Đặt hàng thành công")).toBeVisible();
    expect([await orders(), linesInCart()]).toEqual([["placed"], 0]);
  },
);

test.each([
  ["Đúng là đơn này", ["placed"]],
  ["Không phải, đặt đơn mới", ["placed", "placed"]],
])(
  "where no list tells which orders there were before, the shopper says of a like one: %s",
  async (answer, expected) => {
    navigator.popUntil("/home");
    // Two failures cover the list at the opening and the one before the order, so nothing tells
    // old orders from new.
    await sandbox.fail({ path: LIST, status: 500, times: 2 });
    void navigator.push("/ecm-one-page-checkout-view");
    await expect.element(orderButton()).toBeVisible();
    await whenAllLoaded();
    await sandbox.fail({ path: ORDER, drop: "answer" });
    await orderButton().click();
    await button(answer).click();
    // Saying that it is another order only forgets the lost one. The new order needs a tap of its
    // own, and as the first was really placed, two exist in the end.
    if (expected.length > 1) await orderButton().click();
    await expect.element(page.getByText("Đặt hàng thành công")).toBeVisible();
    expect([await orders(), linesInCart()]).toEqual([expected, 0]);
  },
);

test("an order whose answer got lost, like the list of orders, is the first that the shopper then sees there", async () => {
  await button("Nhận tại cửa hàng").click();
  await page
    .getByRole("button", { name: /^(Thứ|Chủ nhật)/ })
    .first()
    .click();
  await button("10:00-12:00").click();
  await sandbox.fail({ path: ORDER, drop: "answer" });
  // Set to last until heal(), so the app can't find the order by itself and has to send the
  // shopper to the list.
  await sandbox.fail({ path: LIST, status: 500, times: 0 });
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
