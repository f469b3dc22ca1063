import { read } from "~/core/read";
import type { SentOrder } from "~/model/checkout/SentOrder";
import { CANCELLED } from "~/model/order/TrackingDetail";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { ECMTrackingOrderProvider } from "~/provider/order/ECMTrackingOrderProvider";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { navigator } from "~/ui/navigator/Navigator";
import { CHECKOUT } from "~/views/cart/startCheckout";
import { showTab } from "~/views/navigation/simpleTargets";
import { openOrder } from "~/views/order/history/openOrder";
import type { Pages } from "~/views/pages";

const ORDER = "/ecm-tracking-order-view";

/** Ends with an order that is settled, and shows what has become of it. Nothing where somebody else has done so. */
export function showOutcome(order: SentOrder | undefined): void {
  if (!read(OpenOrder).settle(order)) return;
  const { id, state, paymentType } = order;
  if (state === "off") {
    closePayment();
    // Who has paid for it finds there whom to call.
    if (navigator.pageName !== ORDER) void openOrder(id, CANCELLED);
  } else if (paymentType === "vnpayqr") {
    showTab(ViewIndex.Home);
    void openOrder(id, 0);
  } else {
    closePayment();
    const zaloPayMessage = paymentType === "zalo" ? "Thanh toán thành công" : undefined;
    void read(ECMTrackingOrderProvider).loadTracking(id);
    // Nobody comes back to a finished checkout.
    if (navigator.pageName === CHECKOUT)
      void navigator.replace("/ecm-register-suceess-view", { order: id, zaloPayMessage });
    else void navigator.push("/ecm-register-suceess-view", { order: id, zaloPayMessage });
  }
}

/** A payment's own service says that it has come. That counts, unless the back end has called the order off. */
export async function showPaid(): Promise<void> {
  const order = await behindLoading(() => read(OpenOrder).look());
  showOutcome(order?.state === "unpaid" ? { ...order, state: "done" } : order);
}

/** Shows that an order wasn't paid. Some services report it twice. */
export function showUnpaid(argument: Pages["/ecm-register-error-view"] = {}): void {
  if (navigator.pageName === "/ecm-register-error-view") return;
  closePayment();
  void navigator.push("/ecm-register-error-view", argument);
}

/** The page from which an order is paid: the checkout, or its own. */
export const findPayingPage = () =>
  navigator.stack.findLast(({ name }) => name === CHECKOUT || name === ORDER);

function closePayment(): void {
  const from = findPayingPage();
  if (from) navigator.closeAbove(from);
}

export const isCheckoutOpen = () => navigator.stack.some(({ name }) => name === CHECKOUT);
