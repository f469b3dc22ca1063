/*
 * Asks before a payment is left, cancels the order by its id, and runs the caller's close once
 * that has worked. After a failure the shopper can look at the orders, go on paying, or try again,
 * which runs the same step anew.
 */
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { ask } from "~/ui/dialog/ask";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { cancelOrder } from "../confirm/settleOpenOrder";
import { showOrders } from "../confirm/showOrders";
import { isCheckoutOpen } from "../result/showPlacedOrder";

/** Asks whoever wants to leave the payment's page, and calls the order off for them. False when it stays. */
export async function leavePayment(order: number, close: () => void): Promise<boolean> {
  return (await wantsToCancel()) && cancel(order, close);
}

/** Asks whether a payment is to be called off. */
export async function wantsToCancel(): Promise<boolean> {
  const answers = {
    cancel: text("e_cancel_payment_popup_confirm"),
    goOn: text("e_cancel_payment_popup_continue"),
  };
  return (await ask({ title: text("e_cancel_payment_popup_title"), answers })) === "cancel";
}

async function cancel(order: number, close: () => void): Promise<boolean> {
  const open = read(OpenOrder);
  const answer = await behindLoading(() => cancelOrder(order));
  if ("data" in answer) {
    // Forgotten before the message is shown, so whoever reads OpenOrder meanwhile doesn't find the
    // cancelled order.
    open.set(undefined);
    const answers = { close: text(isCheckoutOpen() ? "another_payment_method" : "close") };
    // Awaited, so that close runs only after the message has been answered.
    await ask({ title: text("e_cancel_order_success"), answers });
    close();
    return true;
  }
  const answers = {
    orders: text("e_tracking_status"),
    goOn: text("e_cancel_payment_popup_continue"),
    again: text("e_try_again"),
  };
  const title = text("refusal" in answer ? "e_cancel_order_error" : "some_thing_wrong");
  const next = await ask({ title, answers });
  // Showing the orders still gives false, and close isn't run.
  if (next === "orders") showOrders();
  return next === "again" && cancel(order, close);
}
