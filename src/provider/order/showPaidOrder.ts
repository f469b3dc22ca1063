import { read } from "~/core/read";
import { thisRun } from "~/core/thisRun";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { navigator } from "~/ui/navigator/Navigator";
import { ECMProvider } from "../cart/ECMProvider";
import { ECMHistoryProvider } from "./ECMHistoryProvider";
import { ECMTrackingOrderProvider } from "./ECMTrackingOrderProvider";

/** Shows the order that was just paid in another app, also when its state can't be loaded. */
export async function showPaidOrder(): Promise<void> {
  const order = thisRun.lastOrder;
  if (order === undefined) return;
  const tracking = await behindLoading(() => read(ECMTrackingOrderProvider).loadTracking(order));
  read(ECMProvider).onCheckOut();
  void read(ECMHistoryProvider).histories.load();
  await navigator.push("/ecm-tracking-order-view", { order, status: tracking?.status ?? 0 });
}
