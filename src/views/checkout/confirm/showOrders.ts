import { read } from "~/core/read";
import { orderSteps } from "~/model/order/TrackingDetail";
import { tellOutcome } from "~/provider/checkout/followOpenOrder";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { navigator } from "~/ui/navigator/Navigator";

const PENDING = orderSteps.indexOf("pending");

/** Leaves the checkout for the member's orders, where the one that was sent last stands if it was placed. */
export function showOrders(): void {
  const open = read(OpenOrder);
  const { order } = open;
  if (order) open.set({ ...order, isSeen: true });
  navigator.popUntil("/home");
  void tellOutcome();
  void navigator.push("/ecm-history", { tab: PENDING, isInstant: order?.isInstantDelivery });
}
