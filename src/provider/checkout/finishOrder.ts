import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import type { PaymentType } from "~/model/checkout/PaymentType";
import { orderedOf } from "../cart/cartLines";
import { ECMProvider } from "../cart/ECMProvider";
import { ECMHistoryProvider } from "../order/ECMHistoryProvider";
import { OpenOrder, type SentOrder } from "./OpenOrder";

/** Nothing is left to do for an order: the courier is paid at the door, or the payment has come. */
export function finishOrder(order: SentOrder): void {
  const cart = read(ECMProvider);
  read(OpenOrder).set(undefined);
  const { id, storeName, total } = order;
  // Something may have been added while the order was being paid.
  const lines = orderedOf(cart.cartProducts, order.lines);
  const payment = { paymentType: reportedPayment(order) };
  void appAnalytics.logOrderOnlineEcommercePurchase(lines, storeName, `${id}`, total, payment);
  cart.onCheckOut(order.lines);
  void read(ECMHistoryProvider).histories.load();
}

/** The reports know all cards as one way to pay, and have no name for codes. */
function reportedPayment({ paymentType }: SentOrder): PaymentType | undefined {
  if (paymentType === "vnpayqr") return undefined;
  return paymentType === "vnpaycc" ? "vnpay" : paymentType;
}
