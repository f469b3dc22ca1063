import { read } from "~/core/read";
import { ECMTrackingOrderProvider } from "~/provider/order/ECMTrackingOrderProvider";
import { navigator } from "~/ui/navigator/Navigator";

/** Shows an order. Resolves when its page is closed. */
export function openOrder(order: number, status: number): Promise<unknown> {
  void read(ECMTrackingOrderProvider).loadTracking(order);
  return navigator.push("/ecm-tracking-order-view", { order, status });
}
