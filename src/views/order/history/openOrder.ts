import { read } from "~/core/read";
import { ECMTrackingOrderProvider } from "~/provider/order/ECMTrackingOrderProvider";
import { navigator } from "~/ui/navigator/Navigator";
import type { Pages } from "~/views/pages";

const PAGE = "/ecm-tracking-order-view";

/** Shows an order, which a second message may tell of. Resolves when its page is closed. */
export function openOrder(order: number, status: number): Promise<unknown> {
  void read(ECMTrackingOrderProvider).loadTracking(order);
  const { page } = navigator;
  const isOpen = page?.name === PAGE && (page.argument as Pages[typeof PAGE]).order === order;
  return isOpen ? page.result : navigator.push(PAGE, { order, status });
}
