/*
 * Makes five requests about deliveries and products, each answered first as by a service that is
 * off and then as by an ended session. Some of them accept unusual statuses for their own ends
 * (`anyStatus`, `anyHttpStatus`), and that must not swallow these two events.
 */
import { expect, onTestFinished, test, vi } from "vitest";
import { events } from "~/core/events";
import type { Address } from "~/model/address/Address";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { ECMRepository } from "../cart/ECMRepository";
import { DeliveryRepository } from "./DeliveryRepository";

const address = { lat: 21.0462, lng: 105.8831 } as Address;
const product = { barcode: "8936000011017", price: 69_000 } as ECMProduct;

test.each<[string, () => Promise<unknown>]>([
  ["order2/getBookingTime", () => DeliveryRepository.loadListTime([])],
  ["order2/hour-delivery", DeliveryRepository.getFastDeliveryInfor],
  ["order2/getDistanceFee", () => DeliveryRepository.getDistanceFee(address, 100_000)],
  ["order2/product-detail", () => ECMRepository.fetchProductDetail(product.barcode)],
  ["order2/calculate-member-price-info", () => ECMRepository.calPriceFromQuantity(product, 2)],
])("an ended session, or a service that is off, is told as such by %s", async (path, ask) => {
  await startApp({ member: "0912345678" });
  const told = vi.fn();
  // `listen` gives back what ends the listening, so the next row doesn't tell this row's spy.
  onTestFinished(events.serviceOff.listen(() => told("off")));
  onTestFinished(events.unauthorised.listen(() => told("ended")));
  await sandbox.fail({ path: `/api/${path}`, status: 299, body: {} });
  await ask();
  await sandbox.fail({ path: `/api/${path}`, status: 401, body: { status: "error", code: 401 } });
  await ask();
  // Polls, as the events may come after the request has settled. The exact list also rules out a
  // repeated event or the wrong order.
  await expect.poll(() => told.mock.calls.flat()).toEqual(["off", "ended"]);
});
