import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { text, textFormat } from "~/locale/AppTranslations";
import type { PlacedOrder } from "~/model/checkout/PlacedOrder";
import { onResume } from "~/platform/app";
import { findOutcome } from "~/provider/checkout/findOutcome";
import type { SentOrder } from "~/provider/checkout/OpenOrder";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { TotalAndButton } from "~/views/cart/total/TotalAndButton";
import { settleOpenOrder } from "../confirm/settleOpenOrder";
import { showPlacedOrder } from "../result/showPlacedOrder";
import { canBePaid, payOrder } from "./payOrder";

/** Stands in the place of the button that orders while an order waits for its payment: there is one at a time. */
export const WaitingOrder = observer(function WaitingOrder({ order }: { order: SentOrder & PlacedOrder }) {
  useEffect(() => {
    void showIfPaid();
    return onResume(() => void showIfPaid());
  }, []);
  const another = (
    <PrimaryButton isPale onPress={payOtherwise}>
      {text("another_payment_method")}
    </PrimaryButton>
  );
  const isKnown = canBePaid(order);
  return (
    <>
      <TotalAndButton label={textFormat("opc_waiting_order", [order.id])} total={order.total}>
        {isKnown ? (
          <PrimaryButton onPress={() => payOrder(order)}>
            {text("e_cancel_payment_popup_continue")}
          </PrimaryButton>
        ) : (
          another
        )}
      </TotalAndButton>
      {isKnown && another}
    </>
  );
});

/** The payment may have come without a word to the app. */
async function showIfPaid(): Promise<void> {
  const order = await findOutcome();
  if (order !== undefined) showPlacedOrder({ order });
}

/** Calls the order off, and leads to the ways to pay. */
async function payOtherwise(): Promise<void> {
  if (!(await settleOpenOrder())) return;
  AppSnackBar.showFlushbar(text("e_cancel_order_success"));
  document.getElementById("checkout-payment")?.scrollIntoView({ behavior: "smooth", block: "start" });
}
