/*
 * Replaces the shared holders of cart, address and order with new ones, so that nothing chosen in
 * one test reaches the next.
 */
import { provide } from "~/core/read";
import { AddressProvider } from "~/provider/address/AddressProvider";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { DistanceFeeProvider } from "~/provider/checkout/DistanceFeeProvider";
import { ECMBankProvider } from "~/provider/checkout/ECMBankProvider";
import { ECMRegisterData } from "~/provider/checkout/ECMRegisterData";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { OrderPrices } from "~/provider/checkout/OrderPrices";
import { PointPayment } from "~/provider/checkout/PointPayment";

/**
 * Each class here must be constructible without arguments.
 */
const holders = [
  ECMProvider,
  AddressProvider,
  DistanceFeeProvider,
  ECMTimeProvider,
  ECMRegisterData,
  ECMBankProvider,
  PointPayment,
  OrderPrices,
];

/** Has a test begin with an empty cart, and nothing chosen for its order. */
export function newCheckout(): void {
  // A reference taken before this call still points to the old holder, so tests read theirs
  // afterwards.
  for (const Holder of holders) provide<object>(Holder, new Holder());
}
