import { Phone } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { read } from "~/core/read";
import { settings } from "~/core/settings";
import { text } from "~/locale/AppTranslations";
import { NotificationType } from "~/model/notification/NotificationType";
import type { TrackingDetail } from "~/model/order/TrackingDetail";
import { callPhone } from "~/platform/app";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { ReceiveNotificationHandler } from "~/provider/notification/ReceiveNotificationHandler";
import { ECMTrackingOrderProvider } from "~/provider/order/ECMTrackingOrderProvider";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { Loaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { PageFoot } from "~/ui/PageFoot";
import { useWhenBack } from "~/ui/useWhenBack";
import { WaitingOrder } from "~/views/checkout/payment/WaitingOrder";
import { newsOf } from "../history/tellOfOrders";
import { Delivery } from "./Delivery";
import { OrderInformation } from "./OrderInformation";
import { OrderPrices } from "./OrderPrices";
import { OrderProducts } from "./OrderProducts";
import { OrderSteps } from "./OrderSteps";
import { Payment } from "./Payment";

interface Props {
  order: number;
  /** How far it was when it was tapped. */
  status: number;
}

/** One order: how far it is, what is in it, and what it costs. */
export const ECMTrackingOrderView = observer(function ECMTrackingOrderView({ order, status }: Props) {
  const detail = read(ECMTrackingOrderProvider).trackingOf(order);
  /** How far it is by the last push message, which is newer than the answer. */
  const [pushed, setPushed] = useState<number>();
  useEffect(
    () =>
      ReceiveNotificationHandler.onNewNotification.listen(item => {
        if (item.type !== NotificationType.order) return;
        const isThis = item.orderId === order;
        if (isThis) {
          setPushed(item.status);
          // What comes with a step, such as why an order was called off, isn't in the message.
          void detail.load();
        }
        AppSnackBar.showFlushbar(newsOf(item.orderId, item.status, isThis && detail.data?.isPickup));
      }),
    [order, detail],
  );
  const { order: open } = read(OpenOrder);
  const isWaiting = open?.state === "unpaid" && open.id === order;
  // Whatever ends that changes the order.
  useEffect(() => (isWaiting ? () => void detail.load() : undefined), [isWaiting, detail]);
  const refresh = async () => {
    const isAnswered = await detail.load();
    // The answer is newer than a message that came before it was asked for.
    if (isAnswered) setPushed(latest => (latest === pushed ? undefined : latest));
  };
  // What isn't there is asked for anyway.
  useWhenBack(() => detail.isLoadFinish && refresh());
  return (
    <>
      <AppBar title={text("e_tracking_order_status")} />
      <ScrollView onRefresh={refresh}>
        <Loaded of={detail}>
          {tracking =>
            tracking.items.length === 0 ? (
              <EmptyListUI titleKey="k_empty" />
            ) : (
              <Order order={tracking} step={pushed ?? tracking.status ?? status} />
            )
          }
        </Loaded>
      </ScrollView>
      <PageFoot>
        {isWaiting && <WaitingOrder order={open} isOnItsPage />}
        <PrimaryButton isPale onPress={() => callPhone(settings.hotline)}>
          <Phone size={20} /> {text("e_tracking_order_call")}
        </PrimaryButton>
      </PageFoot>
    </>
  );
});

function Order({ order, step }: { order: TrackingDetail; step: number }) {
  return (
    <>
      <OrderInformation order={order} />
      <OrderSteps order={order} step={step} />
      <Payment order={order} />
      <Delivery order={order} />
      <OrderProducts order={order} />
      <OrderPrices order={order} />
    </>
  );
}
