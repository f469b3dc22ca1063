import { read } from "~/core/read";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { navigator } from "~/ui/navigator/Navigator";

/** Leaves the checkout for the member's orders. */
export function showOrders(): void {
  const open = read(OpenOrder);
  if (open.order) open.set({ ...open.order, isSeen: true });
  navigator.popUntil("/home");
  void navigator.push("/ecm-history", {});
}
