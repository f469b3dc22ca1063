import { read } from "~/core/read";
import { settings } from "~/core/settings";
import { wholeNumber } from "~/core/utility";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { showPaid, showUnpaid } from "../result/showOutcome";
import { checkPayment } from "./PaymentCheckView";

/**
 * Takes a link by which a payment service leads back into the app. False for any other link: it is one only while an
 * order waits for its payment. Anybody can write one, so an order that it calls paid is so when the back end says it too.
 */
export async function takePaymentLink(query: URLSearchParams): Promise<boolean> {
  const open = read(OpenOrder);
  await open.loaded;
  const { order } = open;
  if (order?.state !== "unpaid") return false;
  const code = wholeNumber(query.get("resultCode") ?? "1");
  // Payment codes are answered by their own service.
  if (code === undefined || order.paymentType === "vnpayqr") return true;
  const isCard = order.paymentType === "vnpay" || order.paymentType === "vnpaycc";
  const isPaid = code === 0 && (isCard || query.get("message") === "Successful.");
  if (!isPaid) showUnpaid();
  else if (settings.paidWords.length > 0) void checkPayment(order.id);
  else void showPaid();
  return true;
}
