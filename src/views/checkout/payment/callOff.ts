/*
 * Asks whether a payment is to be given up, and calls the open order off. The two are apart, so
 * that a caller can do the second without the first. Success is judged by the order's state in
 * OpenOrder after the request, not by the answer alone, since an answer can get lost.
 */
import { TOLD } from "~/core/Answer";
import { read } from "~/core/read";
import { text, textFormat } from "~/locale/AppTranslations";
import { pointsOf } from "~/locale/format";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { ask } from "~/ui/dialog/ask";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { showOrders } from "../confirm/showOrders";
import { showOutcome } from "../result/showOutcome";

/** Asks whether a payment is to be called off. */
export async function wantsToCallOff(): Promise<boolean> {
  const answers = {
    cancel: text("e_cancel_payment_popup_confirm"),
    goOn: text("e_cancel_payment_popup_continue"),
  };
  // Whatever else the dialog gives counts as going on with the payment.
  return (await ask({ title: text("e_cancel_payment_popup_title"), answers })) === "cancel";
}

/** Calls off the order that waits for its payment. Gives whether none does any more; the shopper is told why not. */
export async function callOff(
  tell: (words: string) => unknown = words => AppSnackBar.showFlushbar(words),
): Promise<boolean> {
  const open = read(OpenOrder);
  const { order } = open;
  // Nothing waits where there is no order or it has another state, so callers go on as after a
  // success.
  if (order?.state !== "unpaid") return true;
  const answer = await behindLoading(() => open.callOff(order));
  const { order: now } = open;
  if (now?.state === "off" && open.settle(now)) {
    const words = [text("e_cancel_order_success")];
    if (now.points > 0) words.push(textFormat("opc_points_back", [pointsOf(now.points)]));
    await tell(words.join(". "));
    return true;
  }
  // It may have been paid.
  showOutcome(now);
  if (now?.state !== "unpaid" || answer === TOLD) return false;
  const answers = {
    orders: text("e_tracking_status"),
    goOn: text("e_cancel_payment_popup_continue"),
    again: text("e_try_again"),
  };
  const title = text("refusal" in answer ? "e_cancel_order_error" : "some_thing_wrong");
  const next = await ask({ title, answers });
  if (next === "orders") showOrders();
  // Another try starts from the order as it is by then. The other choices give false, so the
  // caller stays where it is.
  return next === "again" && callOff(tell);
}
