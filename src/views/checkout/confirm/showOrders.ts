import { read } from "~/core/read";
import { orderSteps } from "~/model/order/TrackingDetail";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { navigator } from "~/ui/navigator/Navigator";
import { tellOutcome } from "../result/followOpenOrder";

const PENDING = orderSteps.indexOf("pending");

/** Leaves the checkout for the member's orders, where the one that was sent last stands if it was placed. */
export function showOrders(): void {
  const { order } = read(OpenOrder);
  navigator.popUntil("/home");
  void tellOutcome();
  void navigator.push("/ecm-history", { tab: PENDING, isInstant: order?.isInstantDelivery });
}
