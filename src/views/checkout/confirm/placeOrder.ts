import { type Answer, isLost, madeOrNot } from "~/core/Answer";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { StorageManager } from "~/core/storage/StorageManager";
import { wait } from "~/core/wait";
import { text } from "~/locale/AppTranslations";
import type { OrderRefusal, PlacedOrder } from "~/model/checkout/PlacedOrder";
import { getPaymentId } from "~/model/start/AppInfo";
import { AddressProvider } from "~/provider/address/AddressProvider";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { DistanceFeeProvider } from "~/provider/checkout/DistanceFeeProvider";
import { ECMBankProvider } from "~/provider/checkout/ECMBankProvider";
import { ECMRegisterData } from "~/provider/checkout/ECMRegisterData";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { findLostOrder, findOrdersOf } from "~/provider/checkout/findLostOrder";
import { finishOrder } from "~/provider/checkout/finishOrder";
import { OpenOrder, type SentOrder } from "~/provider/checkout/OpenOrder";
import { OrderPrices } from "~/provider/checkout/OrderPrices";
import { PointPayment } from "~/provider/checkout/PointPayment";
import { GetPointProvider } from "~/provider/member/GetPointProvider";
import { getTimeShippingByDistance } from "~/provider/store/getTimeShippingByDistance";
import type { Order } from "~/repository/checkout/describeOrder";
import { OrderRepository } from "~/repository/checkout/OrderRepository";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { payOrder } from "../payment/payOrder";
import { showPlacedOrder } from "../result/showPlacedOrder";
import { tellUnknownOrder } from "./settleOpenOrder";
import { tellRefusedOrder } from "./tellRefusedOrder";

/** How long an order waits for the list of those before it, in milliseconds. */
const PATIENCE = 4000;

/** Sends the order, and goes on with whatever comes of it. The reference proves that the points may be spent. */
export async function placeOrder(pointRef?: string): Promise<void> {
  const order = collectOrder(pointRef);
  const open = read(OpenOrder);
  if (!order) return AppSnackBar.showFlushbar(text("some_thing_wrong"));
  const sent = rememberOrder(order);
  const answer = await behindLoading(() => send(order, sent), text("e_register_loading"));
  appAnalytics.logOnCheckout(sent.paymentType, order.lines);
  read(PointPayment).setPointPayment(0);
  if (isLost(answer)) return tellUnknownOrder();
  if (!("data" in answer)) open.set(undefined);
  if ("failure" in answer) return;
  void read(GetPointProvider).pointResponse.load();
  if ("refusal" in answer) return tellRefusedOrder(answer.refusal.message);

  void StorageManager.setStorage("ecm_user_first_name", order.buyer.firstName);
  void StorageManager.setStorage("ecm_user_last_name", order.buyer.lastName);
  const placed = { ...sent, ...answer.data };
  open.set(placed);
  if (sent.paymentType !== "cod") return payOrder(placed);
  finishOrder(placed);
  showPlacedOrder({ order: placed.id });
}

/** Where the answer gets lost, or tells of a failure, the list of orders tells whether the back end has taken it. */
async function send(order: Order, sent: SentOrder): Promise<Answer<PlacedOrder, OrderRefusal>> {
  const earlier = await Promise.race([findOrdersOf(sent.total), wait(PATIENCE)]);
  const listed = { ...sent, earlier: earlier ?? undefined };
  // From here on the back end may have it, also when the app is closed before the answer comes.
  read(OpenOrder).set(listed);
  const findIt = () => findLostOrder(listed);
  const answer = await madeOrNot(OrderRepository.checkOut(order), findIt);
  // A back end may fail when it has taken the order already.
  const taken = "refusal" in answer ? await findIt() : undefined;
  return taken ? { data: taken } : answer;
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
  if (!form.store || !delivery || distance === undefined || paymentId === 0) return undefined;
  // Within the hour it comes at once, and the first hours of all only stand in for that.
  const day = isInstantDelivery ? bookingTimes.data?.days[0] : form.day;
  const isOpen = bookingTimes.data?.isOpen;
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

function rememberOrder({ store, lines }: Order): SentOrder {
  return {
    total: read(OrderPrices).total,
    paymentType: read(ECMBankProvider).paymentType,
    isInstantDelivery: read(ECMTimeProvider).isInstantDelivery,
    storeId: GlobalConfig.storeId,
    storeName: store.name,
    lines: [...lines],
  };
}
