import { read } from "~/core/read";
import { orderSteps } from "~/model/order/TrackingDetail";
import { findLostOrder } from "~/provider/checkout/findLostOrder";
import { tellOutcome } from "~/provider/checkout/followOpenOrder";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { navigator } from "~/ui/navigator/Navigator";

const PENDING = orderSteps.indexOf("pending");

/** Leaves the checkout for the member's orders, where the one that was sent last stands if it was placed. */
export function showOrders(): void {
  const { order } = read(OpenOrder);
  navigator.popUntil("/home");
  void tellOutcome().then(noteSeen);
  void navigator.push("/ecm-history", { tab: PENDING, isInstant: order?.isInstantDelivery });
}

/** A list that can't be had has shown nothing: whoever orders again then is asked once more to look. */
async function noteSeen(): Promise<void> {
  const open = read(OpenOrder);
  const { order } = open;
  if (!order) return;
  const found = await findLostOrder(order);
  // It was placed: the list couldn't be had before.
  if (found && order.id === undefined) return tellOutcome();
  if (found !== undefined && open.order === order) open.set({ ...order, isSeen: true });
}
