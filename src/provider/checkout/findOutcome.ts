import { read } from "~/core/read";
import { settings } from "~/core/settings";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";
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
  if (open.order && open.order.id === undefined) await findNumber(open.order);
  const { order } = open;
  // It may be settled meanwhile.
  if (order?.id === undefined || !(await isPaid(order)) || open.order !== order) return undefined;
  finishOrder(order);
  return order.id;
}

async function findNumber(order: SentOrder): Promise<void> {
  const open = read(OpenOrder);
  const found = await findLostOrder(order);
  if (found && open.order === order) open.set({ ...order, ...found });
}

/** The back end can't tell where nobody has told the app what it calls that. The courier is paid at the door. */
async function isPaid({ id, paymentType }: SentOrder): Promise<boolean> {
  if (paymentType === "cod") return true;
  const { paidWords } = settings;
  if (id === undefined || paidWords.length === 0) return false;
  const { paymentStatus = "" } = (await ECMHistoryRepository.loadTrackingOrder(id)) ?? {};
  return paidWords.some(words => paymentStatus.includes(words));
}
