import { reaction } from "mobx";
import { ConnectivityService } from "~/core/ConnectivityService";
import { currentMember } from "~/core/currentMember";
import { oncePerRun, read, untilRunEnds } from "~/core/read";
import { text, textFormat } from "~/locale/AppTranslations";
import { CANCELLED } from "~/model/order/TrackingDetail";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { openOrder } from "~/views/order/history/openOrder";
import { newsOf } from "~/views/order/history/tellOfOrders";
import { findPayingPage, showOutcome } from "./showOutcome";

/** Asks now, and whenever the connection or the member is back, what has become of the order that was sent last. */
export function followOpenOrder(): void {
  void tellOutcome();
  follow();
}

const follow = oncePerRun(() => {
  const whoCanAsk = () => (read(ConnectivityService).isOffline ? undefined : currentMember());
  untilRunEnds(reaction(whoCanAsk, member => member !== undefined && tellOutcome()));
});

/** The cart loses what was ordered, and the shopper should know why. Who was about to pay reads it on a page. */
export async function tellOutcome(): Promise<void> {
  const open = read(OpenOrder);
  const order = await open.look();
  if (findPayingPage()) return showOutcome(order);
  if (!open.settle(order)) return;
  if (order.state === "done") AppSnackBar.showHighlightTopMessage(textFormat("opc_order_stands", [order.id]));
  else {
    const label = text("e_received_noti_order_status_button_1");
    const action = { label, onPress: () => void openOrder(order.id, CANCELLED) };
    AppSnackBar.showFlushbar(newsOf(order.id, CANCELLED), { action });
  }
}
