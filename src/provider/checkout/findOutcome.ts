import { read } from "~/core/read";
import { findLostOrder } from "./findLostOrder";
import { finishOrder } from "./finishOrder";
import { OpenOrder } from "./OpenOrder";

/**
 * Finds out what has become of an order whose answer got lost. Gives its number where nothing is left to do for it: it
 * is finished then. One that has yet to be paid stays open, with its number.
 */
export async function findOutcome(): Promise<number | undefined> {
  const open = read(OpenOrder);
  await open.loaded;
  const { order } = open;
  const found = order && order.id === undefined && (await findLostOrder(order));
  // It may have been settled meanwhile.
  if (!found || open.order !== order) return undefined;
  const placed = { ...order, ...found };
  open.set(placed);
  if (placed.paymentType !== "cod") return undefined;
  finishOrder(placed);
  return placed.id;
}
