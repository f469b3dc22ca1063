import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { CANCELLED } from "~/model/order/TrackingDetail";
import { findOutcome } from "~/provider/checkout/findOutcome";
import { finishOrder } from "~/provider/checkout/finishOrder";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { AppBar } from "~/ui/AppBar";
import { LinkButton } from "~/ui/button/LinkButton";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { useClose, useLeave } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { WebPage } from "~/views/common/WebPage";
import { showPlacedOrder, showUnpaidOrder } from "../result/showPlacedOrder";
import { leavePayment } from "./leavePayment";

interface Props {
  paymentUrl: string;
  /** The order that is paid here. */
  orderId: number;
}

/** The payment service's own page. It is left only with an answer to what becomes of the order. */
export const ECMPaymentWebView = observer(function ECMPaymentWebView({ paymentUrl, orderId }: Props) {
  const close = useClose();
  const finish = async (isPaid: boolean) => {
    const open = read(OpenOrder);
    // Of several reports the first one counts.
    if (open.order?.id !== orderId) return;
    if (!isPaid) {
      close();
      return showUnpaidOrder();
    }
    const found = open.order.mayBeOff ? await behindLoading(findOutcome) : undefined;
    if (open.order) finishOrder(open.order);
    else if (found === undefined) {
      // Who has paid for an order that is off finds there whom to call.
      return void navigator.replace("/ecm-tracking-order-view", { order: orderId, status: CANCELLED });
    }
    close();
    showPlacedOrder({ order: orderId });
  };
  const leave = () => leavePayment(orderId, close);
  useLeave(leave);
  const takeMessage = (message: unknown) => {
    if (typeof message === "string") void finish(message === "success");
  };
  return (
    <>
      <AppBar title={text("e_zalopay_webview")} onBack={leave} />
      <WebPage
        url={paymentUrl}
        title={text("e_zalopay_webview")}
        onMessage={takeMessage}
        otherWay={<LinkButton onPress={() => close()}>{text("e_another_payment_method")}</LinkButton>}
      />
    </>
  );
});
