/*
 * Feeds raw push data to the handler and checks which item, if any, its listener hears. One
 * listener serves the whole run and is cleared before each case, so that a case sees only its own
 * announcement.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { ReceiveNotificationHandler } from "./ReceiveNotificationHandler";

const heard = vi.fn();
ReceiveNotificationHandler.onNewNotification.listen(heard);
beforeEach(() => heard.mockClear());

const order = (orderId: number, status: number) => ({ type: 1, orderId, status, o2oId: 0 });
const o2o = (o2oId?: number) => ({ type: 2, orderId: 0, status: 0, o2oId });
const promotion = { type: 0, orderId: 0, status: 0, o2oId: 0 };

// Statuses 7 and -1 lie outside 0 to 5 and are heard as 0. An order needs exactly two parts and a
// voucher more than two, so "55_1" gives nothing.
test.each([
  [{ type: "linkToPurchaseHistory", value: "1234_5" }, order(1234, 5)],
  [{ type: "linktopurchasehistory", value: "1234_7" }, order(1234, 0)],
  [{ type: "linktopurchasehistory", value: "1234_-1" }, order(1234, 0)],
  [{ type: "linktopurchasehistory", value: "1234_2_9" }, undefined],
  [{ type: "O2O", value: "1234_2_9" }, o2o(1234)],
  [{ type: "o2o", value: "x_2_9" }, o2o(undefined)],
  [{ type: "o2o", value: "55_1" }, undefined],
  [{ linktonotiview: "all" }, promotion],
  [{ type: "linktogame", value: 7 }, promotion],
  [{}, undefined],
  [undefined, undefined],
])("a message with %j", async (data, item) => {
  ReceiveNotificationHandler.notificationReceivedHandler(data);
  await Promise.resolve();
  expect(heard.mock.calls).toEqual(item ? [[item]] : []);
});

test("an order without a number is a fault", () => {
  const data = { type: "linktopurchasehistory", value: "1234_new" };
  expect(() => ReceiveNotificationHandler.notificationReceivedHandler(data)).toThrow(TypeError);
});
