/*
 * Gathers the order from the checkout's providers, lets OpenOrder send it behind a loading dialog,
 * and chooses what the shopper sees next. That choice rests on two things together: the answer to
 * the request, and the state in which OpenOrder holds the order afterwards. A plain failure or a
 * refusal ends in a message, an order that is unpaid or done goes on to its outcome, and one whose
 * fate is unclear is looked into. What is read from the providers is taken before the wait, since
 * they may change during it.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { sameMember } from "~/core/currentMember";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { StorageManager } from "~/core/storage/StorageManager";
import { text } from "~/locale/AppTranslations";
import type { Sending } from "~/model/checkout/SentOrder";
import { getPaymentId } from "~/model/start/AppInfo";
import { AddressProvider } from "~/provider/address/AddressProvider";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { DistanceFeeProvider } from "~/provider/checkout/DistanceFeeProvider";
import { ECMBankProvider } from "~/provider/checkout/ECMBankProvider";
import { ECMRegisterData } from "~/provider/checkout/ECMRegisterData";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { OrderPrices } from "~/provider/checkout/OrderPrices";
import { PointPayment } from "~/provider/checkout/PointPayment";
import { GetPointProvider } from "~/provider/member/GetPointProvider";
import { getTimeShippingByDistance } from "~/provider/store/getTimeShippingByDistance";
import type { Order } from "~/repository/checkout/describeOrder";
import { OrderRepository } from "~/repository/checkout/OrderRepository";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { payOrder } from "../payment/payOrder";
import { showOutcome } from "../result/showOutcome";
import { isLostOrder, tellUnknownOrder } from "./mayOrderAnother";
import { tellRefusedOrder } from "./tellRefusedOrder";

/** Sends the order, and goes on with whatever comes of it. The reference proves that the points may be spent. */
export async function placeOrder(pointRef?: string): Promise<void> {
  const order = collectOrder(pointRef);
  const open = read(OpenOrder);
  if (!order) return AppSnackBar.showFlushbar(text("some_thing_wrong"));
  // Remembers who is signed in before the request goes out. Asked only after the wait, it would
  // compare the new member with themselves.
  const isSame = sameMember();
  // The total and the way to pay are read here, ahead of the request, so that the log and the kept
  // order tell what was sent.
  const sending = describe(order);
  const request = () => OrderRepository.checkOut(order);
  const answer = await behindLoading(() => open.send(sending, request), text("e_register_loading"));
  // It stays open, and waits for the member who has sent it.
  if (!isSame()) return;
  appAnalytics.logOnCheckout(sending.paymentType, order.lines);
  // The order and its description took their points earlier, so this clears the choice for a next
  // order and leaves the sent one as it was.
  read(PointPayment).setPointPayment(0);
  // Only a failure that is known not to be a lost answer may drop the open order. A lost one goes
  // on below, because the back end may have placed the order all the same.
  if ("failure" in answer && !answer.isLost) {
    void open.set(undefined);
    return AppSnackBar.showFlushbar(text(answer.failure));
  }
  void read(GetPointProvider).pointResponse.load();
  // Read again after sending, as its state now decides the way on.
  const { order: sent } = open;
  if (sent?.state === "unpaid" || sent?.state === "done") {
    void StorageManager.setStorage("ecm_user_first_name", order.buyer.firstName);
    void StorageManager.setStorage("ecm_user_last_name", order.buyer.lastName);
    // Payment starts only on a proper answer. An order that turns out unpaid after a lost answer
    // goes straight to its outcome.
    if ("data" in answer && sent.state === "unpaid") payOrder(sent);
    return showOutcome(sent);
  }
  if ("refusal" in answer) {
    // A refusal normally means that there is no order to keep, but one that is likely placed stays
    // open.
    if (sent?.state !== "likely") void open.set(undefined);
    return tellRefusedOrder(answer.refusal.message);
  }
  if (sent?.state === "likely") await isLostOrder(sent);
  else await tellUnknownOrder();
}

/** Nothing where the way to pay isn't offered any more. */
function collectOrder(pointRef?: string): Order | undefined {
  const [form, time, bank, cart] = [
    read(ECMRegisterData),
    read(ECMTimeProvider),
    read(ECMBankProvider),
    read(ECMProvider),
  ];
  const { selectedDeliveryProvider: delivery, bookingTimes, isInstantDelivery } = time;
  const paymentId = GlobalConfig.appInfo ? getPaymentId(GlobalConfig.appInfo, bank.paymentType) : 0;
  const { distance } = read(DistanceFeeProvider);
  // Zero stands for no way to pay, also when the app's information isn't there. The distance is
  // compared with undefined, so that 0 metres still counts as known.
  if (!form.store || !delivery || distance === undefined || paymentId === 0) return undefined;
  // Within the hour it comes at once, and the first hours of all only stand in for that.
  const day = isInstantDelivery ? bookingTimes.data?.days[0] : form.day;
  const isOpen = bookingTimes.data?.isOpen;
  // The first slot of the day is taken for an instant delivery, and also when the store isn't open
  // or the times aren't loaded. If that day has no slots, the id sent is -1.
  const slot = isInstantDelivery || !isOpen ? day?.times[0] : form.slot;
  return {
    buyer: { firstName: form.firstName.value, lastName: form.lastName.value, phone: form.phone },
    store: form.store,
    address: read(AddressProvider).currentAddress,
    notes: form.notes.value,
    delivery,
    day: day?.date ?? "",
    slotId: slot?.id ?? -1,
    distance,
    fee: read(OrderPrices).wayFee ?? 0,
    instant: isInstantDelivery
      ? { fee1h: time.instantServiceFee, window: getTimeShippingByDistance(distance) }
      : undefined,
    lines: cart.cartProducts,
    vouchers: cart.vouchers,
    pwpLevelId: cart.activePwpLevel?.id,
    paymentId,
    bankCode: bank.bankCode,
    points: read(PointPayment).points,
    pointRef,
  };
}

/** What the app needs to know of it when it is started anew. */
function describe({ store, lines, points }: Order): Sending {
  // The list is copied, so lines added to or taken from the cart's array later don't change it.
  // The line objects themselves are shared.
  return {
    total: read(OrderPrices).total,
    points,
    paymentType: read(ECMBankProvider).paymentType,
    isInstantDelivery: read(ECMTimeProvider).isInstantDelivery,
    storeId: GlobalConfig.storeId,
    storeName: store.name,
    lines: [...lines],
  };
}
