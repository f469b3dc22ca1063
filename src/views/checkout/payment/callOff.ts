import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { ask } from "~/ui/dialog/ask";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { showOrders } from "../confirm/showOrders";
import { showOutcome } from "../result/showOutcome";

/** Asks whether a payment is to be called off. */
export async function wantsToCallOff(): Promise<boolean> {
  const answers = {
    cancel: text("e_cancel_payment_popup_confirm"),
    goOn: text("e_cancel_payment_popup_continue"),
  };
  return (await ask({ title: text("e_cancel_payment_popup_title"), answers })) === "cancel";
}

/**
 * Calls off the order that waits for its payment, and gives what the shopper is to read then. Nothing where it stands: they
 * have been told why.
 */
export async function callOff(): Promise<string | undefined> {
  const open = read(OpenOrder);
  const { order } = open;
  if (order?.state !== "unpaid") return undefined;
  const answer = await behindLoading(() => open.callOff(order));
  if (open.order?.state === "off" && open.settle(open.order)) return text("e_cancel_order_success");
  // It has been paid, or its member is gone.
  if (open.order?.state !== "unpaid") {
    showOutcome(open.order);
    return undefined;
  }
  const answers = {
    orders: text("e_tracking_status"),
    goOn: text("e_cancel_payment_popup_continue"),
    again: text("e_try_again"),
  };
  const title = text("refusal" in answer ? "e_cancel_order_error" : "some_thing_wrong");
  const next = await ask({ title, answers });
  if (next === "orders") showOrders();
  return next === "again" ? callOff() : undefined;
}
