import { read } from "~/core/read";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { hideLoading, showLoading } from "~/ui/dialog/progressDialog";
import { navigator } from "~/ui/navigator/Navigator";
import { ECMProvider } from "../cart/ECMProvider";
import { ECMHistoryProvider } from "./ECMHistoryProvider";
import { ECMTrackingOrderProvider } from "./ECMTrackingOrderProvider";

/** Shows the order that was just paid in another app, also when its state can't be loaded. */
export async function showPaidOrder(): Promise<void> {
  const order = ECMRepository.transactionId;
  if (order === undefined) return;
  const tracking = read(ECMTrackingOrderProvider);
  showLoading();
  await tracking.loadTracking(order).finally(hideLoading);
  read(ECMProvider).onCheckOut();
  void read(ECMHistoryProvider).loadEHistory();
  await navigator.push("/ecm-tracking-order-view", { order, status: tracking.tracking?.status ?? 0 });
}
