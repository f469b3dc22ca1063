/*
 * Shows the way of payment and its status, each under its own title.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import type { TrackingDetail } from "~/model/order/TrackingDetail";
import { Section } from "~/ui/Section";
import { paymentOf } from "../paymentOf";

/** How an order is paid, and whether it is. */
export const Payment = observer(function Payment({ order }: { order: TrackingDetail }) {
  // This is empty for a way of payment that isn't known, and the section is then left out with its
  // title. The status is shown in the order's own words.
  const payment = paymentOf(order);
  return (
    <>
      {payment && <Section title={text("e_order_payment_title")}>{payment}</Section>}
      {order.paymentStatus && <Section title={text("e_order_payment_status")}>{order.paymentStatus}</Section>}
    </>
  );
});
