import { GlobalConfig } from "~/core/GlobalConfig";
import { wholeNumber } from "~/core/utility";
import type { PlacedOrder } from "~/model/checkout/PlacedOrder";
import { getPaymentId } from "~/model/start/AppInfo";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";
import { orderSum } from "../order/orderSum";
import type { SentOrder } from "./OpenOrder";

/** The numbers of the member's orders that come to a sum. Nothing where the list can't be had. */
export async function findOrdersOf(total: number): Promise<number[] | undefined> {
  const orders = await ECMHistoryRepository.loadHistory();
  return orders
    ?.filter(order => orderSum(order) === total)
    .map(({ id }) => wholeNumber(id))
    .filter(id => id !== undefined);
}

/**
 * Looks for an order whose answer got lost: the list then has one of its sum that wasn't there before. One that is paid
 * otherwise comes from another phone. False where there is none, nothing where the list can't be had.
 */
export async function findLostOrder({
  earlier,
  total,
  paymentType,
}: SentOrder): Promise<PlacedOrder | false | undefined> {
  const orders = await findOrdersOf(total);
  if (!orders) return undefined;
  const { appInfo } = GlobalConfig;
  for (const id of earlier ? orders.filter(order => !earlier.includes(order)) : []) {
    const { orderType } = (await ECMHistoryRepository.loadTrackingOrder(id)) ?? {};
    const isOther = appInfo && orderType !== undefined && orderType !== getPaymentId(appInfo, paymentType);
    if (!isOther) return { id, total };
  }
  return false;
}
