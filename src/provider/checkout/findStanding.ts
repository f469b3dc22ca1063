import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { settings } from "~/core/settings";
import type { SentOrder } from "~/model/checkout/SentOrder";
import type { History } from "~/model/order/History";
import { CANCELLED, DELIVERING, type TrackingDetail } from "~/model/order/TrackingDetail";
import { getPaymentId } from "~/model/start/AppInfo";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";
import { ECMHistoryProvider } from "../order/ECMHistoryProvider";
import { orderSum } from "../order/orderSum";

/** Asks the back end how an order stands, and gives it so. */
export async function findStanding(order: SentOrder): Promise<SentOrder> {
  if (order.state === "done" || order.state === "off") return order;
  if (order.state !== "unpaid") return findSent(order);
  return { ...order, state: stateOf(order, await ECMHistoryRepository.loadTrackingOrder(order.id)) };
}

/**
 * Looks for an order whose answer got lost: the list then has one of its sum that wasn't there before. Where nobody knows
 * what was there before, one from the same day may be it. One that is paid otherwise comes from another phone.
 */
async function findSent(sent: SentOrder): Promise<SentOrder> {
  const { before, day, total, paymentType } = sent;
  const orders = await read(ECMHistoryProvider).histories.load();
  if (!orders) return { ...sent, state: "sent", id: undefined };
  const { appInfo } = GlobalConfig;
  const isNew = ({ id, bookingDate }: History) => (before ? !before.includes(id) : bookingDate === day);
  for (const found of orders.filter(order => orderSum(order) === total && isNew(order))) {
    const id = Number(found.id);
    const detail = await ECMHistoryRepository.loadTrackingOrder(id);
    const isOther = appInfo && detail && detail.orderType !== getPaymentId(appInfo, paymentType);
    if (!isOther && detail?.status !== CANCELLED)
      return { ...sent, state: before ? stateOf(sent, detail) : "likely", id };
  }
  return { ...sent, state: "missing", id: undefined };
}

/**
 * The courier is paid at the door, and nobody brings what isn't paid. Before, nobody knows where the settings don't say
 * what it is called.
 */
function stateOf({ paymentType }: SentOrder, detail?: TrackingDetail): "off" | "done" | "unpaid" {
  const { status = 0, paymentStatus = "" } = detail ?? {};
  if (status === CANCELLED) return "off";
  const isPaid = status >= DELIVERING || settings.paidWords.some(words => paymentStatus.includes(words));
  return isPaid || paymentType === "cod" ? "done" : "unpaid";
}
