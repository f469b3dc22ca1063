import { read } from "~/core/read";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { navigator } from "~/ui/navigator/Navigator";
import { ECMTrackingOrderProvider } from "../order/ECMTrackingOrderProvider";
import { finishOrder } from "./finishOrder";
import { OpenOrder } from "./OpenOrder";

/** Shows the order that was just paid in another app, also when its state can't be loaded. */
export async function showPaidOrder(): Promise<void> {
  const { order } = read(OpenOrder);
  if (order?.id === undefined) return;
  const { id } = order;
  const tracking = await behindLoading(() => read(ECMTrackingOrderProvider).loadTracking(id));
  finishOrder(order);
  await navigator.push("/ecm-tracking-order-view", { order: id, status: tracking?.status ?? 0 });
}
