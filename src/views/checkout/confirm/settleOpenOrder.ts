import { type Answer, isLost, madeOrNot } from "~/core/Answer";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { CANCELLED } from "~/model/order/TrackingDetail";
import { findOutcome } from "~/provider/checkout/findOutcome";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { GetPointProvider } from "~/provider/member/GetPointProvider";
import { OrderRepository } from "~/repository/checkout/OrderRepository";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";
import { ask } from "~/ui/dialog/ask";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { showPlacedOrder } from "../result/showPlacedOrder";
import { showOrders } from "./showOrders";

/**
 * Calls off the order that an earlier try has left unpaid, so that the next one is the only one. Where that can't be
 * done, it may be paid: the shopper had better look first. Gives whether there may be another order now.
 */
export async function settleOpenOrder(): Promise<boolean> {
  const open = read(OpenOrder);
  await open.loaded;
  const finished = open.order && (await behindLoading(findOutcome));
  if (finished !== undefined) {
    showPlacedOrder({ order: finished });
    return false;
  }
  const { order } = open;
  if (!order) return true;
  const { id, isSeen } = order;
  const isCancelled = id !== undefined && "data" in (await behindLoading(() => cancelOrder(id)));
  if (isCancelled || isSeen) {
    open.set(undefined);
    return true;
  }
  if (id === undefined) {
    await tellUnknownOrder();
    return false;
  }
  const answers = { again: text("e_try_again"), orders: text("e_tracking_status") };
  const answer = await ask({ title: text("e_cancel_order_error"), message: text("opc_open_order"), answers });
  if (answer === "again") return settleOpenOrder();
  if (answer === "orders") showOrders();
  return false;
}

/** Calls an order off. The back end refuses to do it twice, which is as good. */
export async function cancelOrder(id: number): Promise<Answer<true>> {
  const isOff = async () => (await ECMHistoryRepository.loadTrackingOrder(id))?.status === CANCELLED;
  const answer = await madeOrNot(OrderRepository.cancelOrder(id), isOff);
  const open = read(OpenOrder);
  if (isLost(answer) && open.order?.id === id) open.set({ ...open.order, mayBeOff: true });
  const isRefused = "refusal" in answer && !(await isOff());
  if (isRefused || "failure" in answer) return answer;
  // The points that it took are the member's again.
  void read(GetPointProvider).pointResponse.load();
  return { data: true };
}

/** The answer to an order has got lost. Only the list of orders can tell whether it was placed. */
export async function tellUnknownOrder(): Promise<void> {
  const answers = { orders: text("e_order_history") };
  await ask({ title: text("opc_unknown_order_title"), message: text("opc_unknown_order"), answers });
  showOrders();
}
