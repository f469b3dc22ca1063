import { when } from "mobx";
import { Absences } from "~/core/Absences";
import { inThisRun, oncePerRun, read } from "~/core/read";
import { settings } from "~/core/settings";
import { text } from "~/locale/AppTranslations";
import type { InfoPaymentZalo } from "~/model/checkout/PlacedOrder";
import { paymentBy } from "~/model/checkout/payments";
import type { KnownOrder } from "~/model/checkout/SentOrder";
import { isInFront, openOutside } from "~/platform/app";
import { vnpay } from "~/platform/vnpay";
import { zaloPay } from "~/platform/zaloPay";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { OrderRepository } from "~/repository/checkout/OrderRepository";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { showPaid, showUnpaid } from "../result/showOutcome";
import { ECMPaymentWebView } from "./ECMPaymentWebView";

/** The address at which an order is paid, where it has one. */
function pageOf(order: KnownOrder): string | undefined {
  const { address } = paymentBy(order.paymentType);
  return address && order[address];
}

/** Whether it is known where an order is paid. It isn't where the answer got lost. */
export const canBePaid = (order: KnownOrder) =>
  order.paymentType === "zalo" ? order.infoPaymentZalo !== undefined : pageOf(order) !== undefined;

/** Counts how often payments were begun. What comes of one that was begun anew is of no interest. */
const tries = oncePerRun(() => ({ last: 0 }));

/** Hands an order over to the service that it is to be paid with. What comes of it arrives later, or never. */
export function payOrder(order: KnownOrder): void {
  const { id, infoPaymentZalo } = order;
  const url = pageOf(order);
  tries().last += 1;
  if (order.paymentType === "zalo" && infoPaymentZalo) void payWithZalo(infoPaymentZalo, id);
  else if (!url) AppSnackBar.showFlushbar(text("some_thing_wrong"));
  else if (order.paymentType === "momo") openOutside(url);
  else if (order.paymentType === "vnpayqr") void payWithCode(url, id);
  else void navigator.pushView(<ECMPaymentWebView paymentUrl={url} orderId={id} />);
}

/** Whether the order still waits for this payment. */
const isAwaited = (id: number, attempt: number) =>
  read(OpenOrder).order?.id === id && attempt === tries().last;

async function payWithZalo({ zpTransToken, appId }: InfoPaymentZalo, id: number): Promise<void> {
  const { last: attempt } = tries();
  const result = await zaloPay.payOrder({ zptoken: zpTransToken, merchant_app_id: appId });
  if (!isAwaited(id, attempt)) return;
  if (result === "payment_success") return showPaid();
  const isCancelled = result === "user_canceled";
  void OrderRepository.requestZaloNotification(id, { isCancelled });
  showUnpaid({ zaloPayMessage: isCancelled ? "Đã hủy giao dịch" : "Giao dịch thất bại" });
}

const PAID = [0, 10];
const LEFT = [24, -1];

async function payWithCode(paymentUrl: string, id: number): Promise<void> {
  const { vnpayScheme: scheme, vnpayTerminal: tmn_code } = settings;
  const title = text("e_order_payment_vnpay_app_to_app_title");
  const { last: attempt } = tries();
  const code = (await vnpay.show({ paymentUrl, title, scheme, tmn_code })) ?? Number.NaN;
  if (!isAwaited(id, attempt) || LEFT.includes(code)) return;
  if (!PAID.includes(code)) return showUnpaid();
  // The order is shown to who is there to see it.
  const absences = read(Absences);
  const { count } = absences;
  if (!isInFront()) await inThisRun(when(() => absences.count > count));
  await showPaid();
}
