/*
 * Checks which ways to pay are offered, first without an address for the services and then with
 * one, while the store's own answer stays the same.
 */
import { beforeEach, expect, test, vi } from "vitest";

// Vitest moves this above the imports, so they get the real service and not its mock.
vi.unmock("~/platform/service");

import { provide } from "~/core/read";
import type { PaymentType } from "~/model/checkout/payments";
import { push } from "~/platform/push";
import { sendServicesTo } from "~/platform/service";
import { vnpay } from "~/platform/vnpay";
import { zaloPay } from "~/platform/zaloPay";
import { ECMBankProvider } from "./ECMBankProvider";
import { ECMTimeProvider } from "./ECMTimeProvider";

/**
 * "cod" is missing because it is offered without asking the store; "vnpaycc" is refused here and
 * so stays out of both lists.
 */
const payments = { zalo: true, momo: true, vnpayqr: true, vnpay: true, vnpaycc: false };
const types: PaymentType[] = ["cod", "zalo", "momo", "vnpayqr", "vnpay", "vnpaycc"];
const offered = () => types.filter(type => new ECMBankProvider().isOffered(type));

beforeEach(() => {
  provide<unknown>(ECMTimeProvider, { bookingTimes: { data: { payments } } });
  sendServicesTo(undefined);
});

test("what only a service's kit can do isn't offered without one, and fails at once", async () => {
  expect(offered()).toEqual(["cod", "momo", "vnpay"]);
  expect(await zaloPay.payOrder({ zptoken: "t", merchant_app_id: 1 })).toBe("payment_failed");
  expect(await vnpay.show({ paymentUrl: "", title: "", scheme: "", tmn_code: "" })).toBeUndefined();
  const subscribed = vi.fn();
  push.initialise("app", subscribed);
  // A callback that came late would go unnoticed without this wait.
  await new Promise(resolve => setTimeout(resolve, 10));
  expect(subscribed).not.toHaveBeenCalled();

  sendServicesTo("https://zu.test");
  expect(offered()).toEqual(["cod", "zalo", "momo", "vnpayqr", "vnpay"]);
});
