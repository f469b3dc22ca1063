/*
 * Checks the sum with the switch on and off. The total already holds the delivery, so paying that
 * apart gives 215,000 - 15,000 = 200,000.
 */
import { expect, test, vi } from "vitest";
import { remoteSwitches } from "~/core/remoteSwitches";
import type { History } from "~/model/order/History";
import { orderSum } from "./orderSum";

test.each([
  { isPaidWithOrder: true, sum: 215_000 },
  { isPaidWithOrder: false, sum: 200_000 },
])("an order comes to $sum where its delivery is paid with it: $isPaidWithOrder", row => {
  vi.spyOn(remoteSwitches, "checkTransferFee", "get").mockReturnValue(row.isPaidWithOrder);
  expect(orderSum({ totalPriceNormal: 215_000, deliveryFee: 15_000 } as History)).toBe(row.sum);
});
