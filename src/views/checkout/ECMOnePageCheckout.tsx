/*
 * Lays out the checkout as one scrolling form with a foot that holds the next step. The sections
 * share their state through providers instead of props: ECMRegisterData holds the form,
 * ECMTimeProvider the delivery and OpenOrder the order sent last. While that order is unpaid, the
 * form is locked and the foot offers to pay it; otherwise the foot shows vouchers, the total and
 * the button that runs confirmOrder.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useLayoutEffect } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ECMBankProvider } from "~/provider/checkout/ECMBankProvider";
import { ECMRegisterData } from "~/provider/checkout/ECMRegisterData";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { followCheckout } from "~/provider/checkout/followCheckout";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { OrderPrices } from "~/provider/checkout/OrderPrices";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { TextArea } from "~/ui/form/TextArea";
import { ScrollView } from "~/ui/list/ScrollView";
import { navigator } from "~/ui/navigator/Navigator";
import { PageFoot } from "~/ui/PageFoot";
import { Section } from "~/ui/Section";
import { CartVouchers } from "~/views/cart/total/CartVouchers";
import { TotalAndButton } from "~/views/cart/total/TotalAndButton";
import { BuyerSummary } from "./buyer/BuyerSummary";
import { confirmOrder } from "./confirm/confirmOrder";
import { OnePageDeliveryOptions } from "./delivery/OnePageDeliveryOptions";
import { OnePageSlotsTime } from "./delivery/OnePageSlotsTime";
import styles from "./ECMOnePageCheckout.module.css";
import { OnePagePaymentMethods } from "./payment/OnePagePaymentMethods";
import { WaitingOrder } from "./payment/WaitingOrder";
import { OnePagePointPayment } from "./points/OnePagePointPayment";
import { OnePageProductsList } from "./products/OnePageProductsList";
import { OrderSummary } from "./total/OrderSummary";

/** Turns the cart into an order, on one page. */
export const ECMOnePageCheckout = observer(function ECMOnePageCheckout() {
  // Each checkout begins with a new form, before it is seen.
  useLayoutEffect(() => read(ECMRegisterData).init(), []);
  // React runs layout effects before this kind, so followCheckout starts only after init has
  // renewed the form.
  useEffect(() => {
    appAnalytics.logOPC("000", "Load checkout view");
    // Whoever has ordered must read it, also where the connection goes meanwhile.
    navigator.preload("/ecm-register-suceess-view");
    navigator.preload("/ecm-register-error-view");
    // What followCheckout returns goes to React as the effect's cleanup, so it is run when the
    // page is taken down. Dropping the return would lose that.
    return followCheckout();
  }, []);
  // A time slot is asked for only when a delivery provider is chosen and the delivery isn't
  // instant; both conditions come from here.
  const { selectedDeliveryProvider, isInstantDelivery } = read(ECMTimeProvider);
  // Nothing that is changed here counts for an order that has gone out.
  const isWaiting = read(OpenOrder).order?.state === "unpaid";
  const goBack = () => {
    appAnalytics.logOPC("009", "Button back OPC");
    navigator.back();
  };
  // The inert attribute takes the whole form out of reach of taps and focus, not only of sight.
  // The foot stays outside it, since the waiting order must still be payable. The sum, the points
  // and the summary disappear meanwhile.
  return (
    <>
      <AppBar title={text("opc_payment_orders_title")} onBack={goBack} />
      <ScrollView>
        <div inert={isWaiting} className={isWaiting ? styles.ordered : undefined}>
          <OnePageDeliveryOptions />
          <BuyerSummary />
          {selectedDeliveryProvider && !isInstantDelivery && <OnePageSlotsTime />}
          <OnePageProductsList hasSum={!isWaiting} />
          {!isWaiting && <OnePagePointPayment />}
          <OnePagePaymentMethods />
          {!isWaiting && <OrderSummary />}
          <Note />
        </div>
      </ScrollView>
      <PageFoot>
        <Confirmation />
      </PageFoot>
    </>
  );
});

/** The step that leads on: to pay the order that was sent last, or to send one. */
const Confirmation = observer(function Confirmation() {
  // This is the same order that the page reads for its lock, so the form and the foot change over
  // together.
  const { order } = read(OpenOrder);
  // No order, or one in another state than "unpaid", falls through to the button that sends a new
  // one.
  if (order?.state === "unpaid") return <WaitingOrder order={order} />;
  // The payment type changes only the button's words here: "cod" places the order, the others pay.
  // Both go through confirmOrder.
  const isPaidAtDoor = read(ECMBankProvider).paymentType === "cod";
  return (
    <>
      <CartVouchers />
      <TotalAndButton label={text("e_total_summary_price")} total={read(OrderPrices).total}>
        <div data-orders>
          <PrimaryButton onPress={confirmOrder}>
            {text(isPaidAtDoor ? "opc_place_order" : "opc_pay")}
          </PrimaryButton>
        </div>
      </TotalAndButton>
    </>
  );
});

const Note = observer(function Note() {
  // The control belongs to ECMRegisterData, so the note lands in the shared form as it is typed,
  // and this component has no copy to hand over.
  const { notes } = read(ECMRegisterData);
  return (
    <Section title={text("e_note")}>
      <TextArea control={notes} label={text("opc_enter_note_here")} rows={2} hasDone />
    </Section>
  );
});
