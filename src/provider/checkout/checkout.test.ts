/*
 * Runs the checkout's providers together against the sandbox back end and checks what one change
 * does to the others. Before each test a member with six apples in the cart of store 1 opens a
 * checkout, and followCheckout keeps the providers in step until the test ends. Tests then change
 * one thing, such as the address, the store, the points or a failing answer, and read the outcome
 * from prices, the chosen delivery, the form or the cart. Much of it settles asynchronously, so
 * they poll where a request has to come back first.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { dataOf } from "~/core/Answer";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { read } from "~/core/read";
import type { SentOrder } from "~/model/checkout/SentOrder";
import { readVoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { told } from "~/platform/__mocks__/service";
import { onResume } from "~/platform/app";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { sandbox } from "~/testing/sandbox";
import { sentOrder } from "~/testing/sentOrder";
import { startApp } from "~/testing/startApp";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { describeVoucher, vouchers } from "../../../sandbox/voucher/vouchers";
import { AddressProvider } from "../address/AddressProvider";
import { saveAddress } from "../address/saveAddress";
import { ECMProvider } from "../cart/ECMProvider";
import { DistanceFeeProvider } from "./DistanceFeeProvider";
import { ECMBankProvider } from "./ECMBankProvider";
import { ECMRegisterData } from "./ECMRegisterData";
import { ECMTimeProvider } from "./ECMTimeProvider";
import { followCheckout } from "./followCheckout";
import { OpenOrder } from "./OpenOrder";
import { OrderPrices } from "./OrderPrices";
import { PointPayment } from "./PointPayment";

/**
 * Chooses by type, as the shopper would by tapping. A type that the store doesn't offer is passed
 * over silently, so a test that relies on it has to check the outcome.
 */
const pick = (type: number) => {
  const provider = read(ECMTimeProvider).providers.find(provider => provider.type === type);
  if (provider) read(ECMTimeProvider).choose(provider);
};
const selected = () => read(ECMTimeProvider).selectedDeliveryProvider?.type;
const prices = () => read(OrderPrices);

/** Nothing is left to do for an order of the first store. */
function finish(order: Partial<SentOrder>): void {
  // The given fields come last and win, so a test names just what it cares about. Both set and
  // settle get the same object, as settle refuses an order whose id isn't that of the open one.
  const done = { ...sentOrder("cod", { state: "done", id: 901, total: 0 }), ...order } as SentOrder;
  void read(OpenOrder).set(done);
  read(OpenOrder).settle(done);
}

beforeEach(async () => {
  await startApp({ member: "0912345678", store: 1 });
  const [apples] = (await ECMCategoryRepository.fetchProductList({}, 1))?.products ?? [];
  read(ECMProvider).addNewProduct(apples, 6);
  // Saved so that the back end has the cart too, which the tests that load it again depend on.
  await read(ECMProvider).saveTemporaryCart();
  read(ECMRegisterData).init();
  // followCheckout returns its own undoing, which ends the reactions before the next test starts
  // the app afresh.
  onTestFinished(followCheckout());
  // The delivery is chosen by itself once the requests are answered. Waiting for it gives each
  // test the same start: way 99 with its fee.
  await expect.poll(selected).toBe(99);
});

// No points or vouchers are in play, so the total is the products plus the fee: 17,115 more with
// way 99, and nothing more with way 1.
test("the fee follows the way of delivery, and the sum the fee", () => {
  const products = read(ECMProvider).productsTotal;
  expect([prices().deliveryFee, prices().total]).toEqual([17_115, products + 17_115]);
  pick(1);
  expect([prices().deliveryFee, prices().total]).toEqual([0, products]);
});

test("the way of delivery is chosen for one store, and stays when that doesn't name its ways again", async () => {
  const { bookingTimes } = read(ECMTimeProvider);
  pick(2);
  // An answer without any days for the same store, which must not undo the choice of 2.
  await sandbox.fail({ path: "/api/order2/getBookingTime", body: { data: [] } });
  await bookingTimes.load();
  expect([bookingTimes.data?.days, selected()]).toEqual([[], 2]);
  // Another store does undo it: its three ways are there, but none is selected.
  runInAction(() => (GlobalConfig.storeId = 12));
  await bookingTimes.get();
  expect([read(ECMTimeProvider).providers.length, selected()]).toEqual([3, undefined]);
});

test("nobody gets or pays for a delivery within the hour while the store has none", async () => {
  const { hourDeliveryInf } = read(ECMTimeProvider);
  // Taken before the terms change, to ask canChoose about the very provider that was selected
  // until then.
  const [instant] = read(ECMTimeProvider).providers.filter(({ type }) => type === 99);
  const terms = { type: 2, fee: 5000, fee_1h: 15_000, max_distance: 7 };
  const message = { hour_delivery: terms, status: 0, error: "expried_hour_delivery" };
  await sandbox.fail({ path: "/api/order2/hour-delivery", body: { message } });
  await hourDeliveryInf.load();
  // The choice falls back from 99 to 1, and the fee of the lost delivery goes with it.
  expect([read(ECMTimeProvider).canChoose(instant), selected(), prices().deliveryFee]).toEqual([false, 1, 0]);
});

// The opening minute counts as within the hours and the closing one doesn't: 8:00 is in time,
// 18:59 still is, 19:00 is too late. The offset in each time keeps the result the same in whatever
// zone the tests run.
test.each([
  ["2026-05-01T08:00+07:00", false],
  ["2026-05-01T18:59+07:00", false],
  ["2026-05-01T19:00+07:00", true],
])("at %s it is too late or early for a delivery between 8:00 and 19:00: %s", (now, expected) => {
  const time = read(ECMTimeProvider);
  time.hourDeliveryInf.completed({ ...time.hourDeliveryInf.data!, status: 1, timeApply: "8:00-19:00" });
  // Just Date is faked, so real timers and the requests that wait on them keep running.
  vi.useFakeTimers({ toFake: ["Date"], now: new Date(now) });
  onTestFinished(() => void vi.useRealTimers());
  expect(time.isOutOfTimeDelivery).toBe(expected);
});

test("who comes back after a while chooses among the hours that there are now", async () => {
  // The requests of the setup are dropped first, so the one counted below comes from the return
  // alone.
  await sandbox.forgetRequests();
  // onResume is a mock that keeps the callbacks it was given. Calling them all plays the app's
  // return to the foreground.
  for (const [comeBack] of vi.mocked(onResume).mock.calls) comeBack();
  await expect.poll(() => sandbox.requests("/api/order2/getBookingTime")).toHaveLength(1);
});

test("who comes back to the shop, and not to a checkout, learns anew what can come within the hour", async () => {
  // Forgets the callbacks of the checkout that the setup opened. What registers after this belongs
  // to the shop alone, as followCheckout isn't called again.
  vi.mocked(onResume).mockClear();
  await startApp();
  // Waits for the first answer, so that its request is over before the count starts.
  await read(ECMTimeProvider).hourDeliveryInf.get();
  await sandbox.forgetRequests();
  for (const [comeBack] of vi.mocked(onResume).mock.calls) comeBack();
  await expect.poll(() => sandbox.requests("/api/order2/hour-delivery")).toHaveLength(1);
});

test("another address is asked for at once, and only its own answer counts", async () => {
  // The answer for address 2 is held back for 150 ms, so that it comes after the one for address
  // 1.
  await sandbox.fail({ path: "/api/order2/getDistanceFee", delay: 150 });
  read(AddressProvider).select(2);
  expect(read(DistanceFeeProvider).status).toBe("loading");
  read(AddressProvider).select(1);
  await expect.poll(() => read(DistanceFeeProvider).distance).toBe(423);
  // 200 ms is longer than the delay: the late answer has arrived by now and must not have replaced
  // 423.
  await new Promise(resolve => setTimeout(resolve, 200));
  expect(read(DistanceFeeProvider).distance).toBe(423);
  // Selected again, address 2 does count, and its distance changes the delivery to 1.
  read(AddressProvider).select(2);
  await expect.poll(selected).toBe(1);
});

test("an address of which the back end can't tell the distance costs nobody their voucher", async () => {
  const voucher = vouchers.find(({ code }) => code === "GIAO15")!;
  const chosen = readVoucherLoyalty(new JsonReader(describeVoucher(voucher, "vi", true)));
  await read(ECMProvider).chooseVouchers([chosen]);
  // The failure is set up after the voucher is chosen, so that it hits only the request for the
  // new address.
  await sandbox.fail({ path: "/api/order2/getDistanceFee", status: 500, body: { message: "x" }, times: 0 });
  read(AddressProvider).select(2);
  await expect.poll(() => read(DistanceFeeProvider).status).toBe("error");
  expect(read(ECMProvider).vouchers).toHaveLength(1);
});

test("points are given back when the sum changes, and leave no choice when next to nothing is left", async () => {
  const bank = read(ECMBankProvider);
  bank.updatePaymentType("vnpay");
  bank.updateBankCode("VCB");
  // Leaves 999 to pay, one below LEAST, so isTooLittleLeft holds and the payment falls back to cod
  // without a bank.
  read(PointPayment).setPointPayment(prices().withoutPoints - 999);
  expect([bank.paymentType, bank.bankCode]).toEqual(["cod", ""]);
  // Way 1 drops the fee of 17,115, and that change of the sum is what takes the points back.
  pick(1);
  expect(read(PointPayment).points).toBe(0);
  expect(AppSnackBar.showFlushbar).toHaveBeenCalledOnce();
  // What was chosen before them holds again.
  expect([bank.paymentType, bank.bankCode]).toEqual(["vnpay", "VCB"]);
});

test("the next member finds no way to pay of the one before", () => {
  read(ECMBankProvider).updatePaymentType("momo");
  runInAction(() => (GlobalConfig.userInfoLoyalty = undefined));
  expect(read(ECMBankProvider).paymentType).toBe("cod");
});

test("the chain learns how an order is to be paid as its checkout opens, and at each change", async () => {
  // Gathers the payment types from all logged events in order. Events without one add nothing to
  // the list.
  const learnt = () =>
    (told("logEvent") as { parameters?: { payment_type?: string } }[]).flatMap(
      ({ parameters }) => parameters?.payment_type ?? [],
    );
  await expect.poll(learnt).toEqual(["cod"]);
  // Another store alone says nothing of it.
  runInAction(() => (GlobalConfig.storeId = 12));
  // Had the change of store been reported, a second cod would stand before momo in the list below.
  read(ECMBankProvider).updatePaymentType("momo");
  await expect.poll(learnt).toEqual(["cod", "momo"]);
});

test("a day brings its hours along once there were any, and none count where it has none", async () => {
  const form = read(ECMRegisterData);
  const time = read(ECMTimeProvider);
  const day = (date: string, ...ids: number[]) => ({ date, times: ids.map(id => ({ id, timeLabel: "" })) });
  const days = [day("2026-12-31", 1, 2), day("2027-01-01"), day("2027-01-02", 5)];
  time.bookingTimes.completed({ ...time.bookingTimes.data!, days });
  // No hour was chosen so far, so the day alone doesn't choose one.
  form.pickDay(0);
  expect(form.slot).toBeUndefined();
  form.pickSlot(2);
  form.pickDay(1);
  expect(form.slot).toBeUndefined();
  // An hour was picked on the first day, so this day selects its own, 5, without being asked. The
  // empty day between has not undone that.
  form.pickDay(2);
  expect(form.slot?.id).toBe(5);
  // At midnight the first day goes, and the choice stays what it was.
  time.bookingTimes.completed({ ...time.bookingTimes.data!, days: days.slice(1) });
  expect(form.slot?.id).toBe(5);
});

test("the book and the back end agree after each change of an address", async () => {
  const book = read(AddressProvider);
  const [first] = book.listAddress.data ?? [];
  // Compares the book as changed on the phone with the same book loaded anew, and returns it for
  // the test to check. A save that updates one side alone fails here.
  const both = async () => {
    const here = [
      book.listAddress.data?.map(({ id, isDefault }) => [id, isDefault]),
      book.currentAddress?.id,
    ];
    await book.listAddress.load();
    expect([
      book.listAddress.data?.map(({ id, isDefault }) => [id, isDefault]),
      book.currentAddress?.id,
    ]).toEqual(here);
    return here;
  };
  // Without the id a save adds an address, here 101; with it the save changes the one that exists.
  const { id, ...typed } = first;
  expect(await saveAddress({ ...typed, street: "25 Nguyễn Văn Cừ", isDefault: true })).toBe(true);
  expect(await both()).toEqual([
    [
      [1, false],
      [2, false],
      [101, true],
    ],
    101,
  ]);
  // typed was read before 101 took over as the default, so saving it gives that place back to
  // address 1.
  expect(await saveAddress({ ...typed, id, street: "14 Nguyễn Sơn" })).toBe(true);
  expect(await both()).toEqual([
    [
      [1, true],
      [2, false],
      [101, false],
    ],
    1,
  ]);
  // A house that the map doesn't know.
  expect(await saveAddress({ ...typed, street: "Nhà bà Tư" })).toBe(false);
  expect(await both()).toMatchObject([{ length: 3 }, 1]);
});

test("a paid order is reported without what was added meanwhile", () => {
  const report = vi.spyOn(appAnalytics, "logOrderOnlineEcommercePurchase");
  // The cart holds six apples while the order has four, so a report made from the cart would show
  // the wrong count.
  const [apples] = read(ECMProvider).cartProducts;
  const lines = [{ ...apples, count: 4 }];
  finish({ total: 276_000, storeName: "Zu! Long Biên", lines });
  expect(report.mock.calls).toEqual([[lines, "Zu! Long Biên", "901", 276_000, { paymentType: "cod" }]]);
});

test("a finished order leaves the cart of the store where it was placed, and no other", async () => {
  const cart = read(ECMProvider);
  // Kept from store 1 before the switch, as the cart shows the lines of store 2 afterwards.
  const lines = cart.cartProducts;
  runInAction(() => (GlobalConfig.storeId = 2));
  await cart.viewCartOnlineBaseStore();
  cart.addNewProduct(lines[0], 2);
  await cart.saveTemporaryCart();
  // The first try, and its repetition, come to nothing.
  await sandbox.fail({ path: "/api/loyalty/cart", drop: true, times: 2 });
  finish({ lines });
  await cart.viewCartOnlineBaseStore();
  // Asks the back end itself, since the cart on the phone shows one store at a time.
  const linesIn = async (store: number) =>
    dataOf(await ECMRepository.loadCartOnlineBaseStore(store))?.listProduct.map(({ count }) => count);
  // Polled because the emptying succeeds only after the two dropped requests. Store 2 must keep
  // its two apples, both there and on the phone.
  await expect.poll(() => linesIn(1)).toEqual([]);
  expect(await linesIn(2)).toEqual([2]);
  expect(cart.getCartItems()).toBe(2);
});
