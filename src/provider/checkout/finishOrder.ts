import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import type { PaymentType } from "~/model/checkout/PaymentType";
import { changeOtherCart } from "../cart/changeOtherCart";
import { ECMProvider } from "../cart/ECMProvider";
import { ECMHistoryProvider } from "../order/ECMHistoryProvider";
import { OpenOrder, type SentOrder } from "./OpenOrder";

/** Nothing is left to do for an order: the courier is paid at the door, or the payment has come. */
export function finishOrder(order: SentOrder): void {
  read(OpenOrder).set(undefined);
  const { id, lines, storeId, storeName, total } = order;
  const payment = { paymentType: reportedPayment(order) };
  void appAnalytics.logOrderOnlineEcommercePurchase(lines, storeName, `${id}`, total, payment);
  if (storeId === GlobalConfig.storeId) read(ECMProvider).onCheckOut(lines);
  // The shopper may be in another store by now, or have started the app in one.
  else void changeOtherCart(storeId, { lines, vouchers: [] }, { lines: [], vouchers: [] })();
  void read(ECMHistoryProvider).histories.load();
}

/** The reports know all cards as one way to pay, and have no name for codes. */
function reportedPayment({ paymentType }: SentOrder): PaymentType | undefined {
  if (paymentType === "vnpayqr") return undefined;
  return paymentType === "vnpaycc" ? "vnpay" : paymentType;
}
