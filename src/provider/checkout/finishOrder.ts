import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { paymentBy } from "~/model/checkout/payments";
import { ECMProvider } from "../cart/ECMProvider";
import { ECMHistoryProvider } from "../order/ECMHistoryProvider";
import { OpenOrder, type SentOrder } from "./OpenOrder";

/** Nothing is left to do for an order: the courier is paid at the door, or the payment has come. */
export function finishOrder(order: SentOrder): void {
  read(OpenOrder).set(undefined);
  const { id, lines, storeId, storeName, total } = order;
  const payment = { paymentType: paymentBy(order.paymentType).reportedAs };
  void appAnalytics.logOrderOnlineEcommercePurchase(lines, storeName, `${id}`, total, payment);
  // The shopper may be in another store by now, or have started the app in one.
  read(ECMProvider).onCheckOut(lines, storeId);
  void read(ECMHistoryProvider).histories.load();
}
