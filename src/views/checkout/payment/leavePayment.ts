import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { ask } from "~/ui/dialog/ask";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { CustomSimpleDialog } from "~/ui/dialog/CustomSimpleDialog";
import { cancelOrder } from "../confirm/settleOpenOrder";
import { showOrders } from "../confirm/showOrders";

/** Asks whoever wants to leave the payment's page, and calls the order off for them. */
export async function leavePayment(order: number, close: () => void): Promise<void> {
  await CustomSimpleDialog.show({
    titleKey: "e_cancel_payment_popup_title",
    primaryKey: "e_cancel_payment_popup_continue",
    onPrimary: () => {},
    positiveKey: "e_cancel_payment_popup_confirm",
    onSecondary: () => void cancel(order, close),
  });
}

async function cancel(order: number, close: () => void): Promise<void> {
  const answer = await behindLoading(() => cancelOrder(order));
  if ("data" in answer) {
    read(OpenOrder).set(undefined);
    const answers = { another: text("another_payment_method") };
    await ask({ title: text("e_cancel_order_success"), answers });
    return close();
  }
  await CustomSimpleDialog.show({
    titleKey: "refusal" in answer ? "e_cancel_order_error" : "some_thing_wrong",
    primaryKey: "e_try_again",
    onPrimary: () => void cancel(order, close),
    positiveKey: "e_cancel_payment_popup_continue",
    onSecondary: () => {},
    thirdKey: "e_tracking_status",
    onThird: showOrders,
  });
}
