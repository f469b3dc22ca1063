import { remoteSwitches } from "~/core/remoteSwitches";
import type { History } from "~/model/order/History";

/** What an order in the list comes to, in dong: with the delivery, where that is paid with the order. */
export function orderSum({ totalPriceNormal, deliveryFee }: History): number {
  return remoteSwitches.checkTransferFee ? totalPriceNormal : totalPriceNormal - deliveryFee;
}
