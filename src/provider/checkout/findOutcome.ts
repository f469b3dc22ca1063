import { read } from "~/core/read";
import { settings } from "~/core/settings";
import { text, textFormat } from "~/locale/AppTranslations";
import { CANCELLED, DELIVERING } from "~/model/order/TrackingDetail";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { findLostOrder } from "./findLostOrder";
import { finishOrder } from "./finishOrder";
import { OpenOrder, type SentOrder } from "./OpenOrder";

/**
 * Asks the back end what has become of the order that was sent last: whether it was placed, where the answer got lost,
 * and whether it is paid. Gives its number where nothing is left to do for it: it is finished then.
 */
export async function findOutcome(): Promise<number | undefined> {
  const open = read(OpenOrder);
  await open.loaded;
  // Who has looked at the orders knows that it wasn't placed: one that comes later is another.
  if (open.order && open.order.id === undefined && !open.order.isSeen) await findNumber(open.order);
  const { order } = open;
  const state = order && (await stateOf(order));
  // It may be settled meanwhile.
  if (!state || open.order !== order) return undefined;
  if (state === "paid") {
    finishOrder(order);
    return order.id;
  }
  // Nobody can pay for it any more.
  open.set(undefined);
  const title = textFormat("e_received_noti_order_status_title", [`${order.id}`]);
  AppSnackBar.showFlushbar(title + text("e_tracking_cancelled"));
  return undefined;
}

async function findNumber(order: SentOrder): Promise<void> {
  const open = read(OpenOrder);
  const found = await findLostOrder(order);
  if (found && open.order === order) open.set({ ...order, ...found });
}

/**
 * The courier is paid at the door, and nobody brings what isn't paid. Before, nobody knows where the settings don't say
 * what it is called.
 */
async function stateOf({ id, paymentType }: SentOrder): Promise<"paid" | "cancelled" | undefined> {
  if (id === undefined) return undefined;
  if (paymentType === "cod") return "paid";
  const { paymentStatus = "", status } = (await ECMHistoryRepository.loadTrackingOrder(id)) ?? {};
  if (status === CANCELLED) return "cancelled";
  if (status !== undefined && status >= DELIVERING) return "paid";
  return settings.paidWords.some(words => paymentStatus.includes(words)) ? "paid" : undefined;
}
