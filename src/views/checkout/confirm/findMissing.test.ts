/*
 * Checks what findMissing() and findObstacle() make of the providers' state, without going through
 * the page. Each test starts with one beer in the cart of store 1, sets its faults, and then lets
 * open() start followCheckout(), which brings delivery and fee up to date.
 */
import { beforeEach, expect, onTestFinished, test } from "vitest";
import { read } from "~/core/read";
import { DeliveryType } from "~/model/checkout/BookingTimes";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ECMRegisterData } from "~/provider/checkout/ECMRegisterData";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { followCheckout } from "~/provider/checkout/followCheckout";
import { OrderPrices } from "~/provider/checkout/OrderPrices";
import { PointPayment } from "~/provider/checkout/PointPayment";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { findMissing, findObstacle } from "./findMissing";

const BEER = 23;
const selected = () => read(ECMTimeProvider).selectedDeliveryProvider?.type;
const whatIsWrong = () => [findMissing().map(({ key }) => key), findObstacle()];

beforeEach(async () => {
  await startApp({ member: "0912345678", store: 1 });
  const [beer] = (await ECMCategoryRepository.fetchProductList({ category: BEER }, 1))?.products ?? [];
  read(ECMProvider).addNewProduct(beer, 1);
  await read(ECMProvider).saveTemporaryCart();
  read(ECMRegisterData).init();
});

async function open(): Promise<void> {
  // followCheckout() returns what stops it. Without that it would go on into the next test.
  onTestFinished(followCheckout());
  await expect.poll(selected).toBe(DeliveryType.instant);
}

test("beer is paid before it comes, and needs a way to pay that the store takes", async () => {
  await open();
  expect(whatIsWrong()).toEqual([["opc_vnpay_note"], undefined]);
  // What the points leave over is paid at the door, or not at all.
  read(PointPayment).setPointPayment(read(OrderPrices).withoutPoints);
  // With the points covering the sum, no payment has to be chosen, so nothing is missing. The
  // payment type still isn't "cod", which isTooLittleToPay() refuses for so small a rest.
  expect(whatIsWrong()).toEqual([[], "order_equal_than_1000"]);
  read(PointPayment).setPointPayment(0);
  const { bookingTimes } = read(ECMTimeProvider);
  await sandbox.fail({ path: "/api/order2/getBookingTime", body: { data: [], payment_vnpay_status: 0 } });
  await bookingTimes.load();
  expect(whatIsWrong()).toEqual([["e_order_payment_choose"], undefined]);
});

test("within the hour an order may go where the store's own people don't", async () => {
  const body = { status: "error", code: "417", message: {}, distance: 6000 };
  // Set before open(), which causes the fee to be asked for. The refusal still names a distance,
  // 6000, and for instant delivery a finite distance is enough.
  await sandbox.fail({ path: "/api/order2/getDistanceFee", status: 417, body });
  await open();
  expect(findObstacle()).toBeUndefined();
});
