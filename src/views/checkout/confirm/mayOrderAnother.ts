import { read } from "~/core/read";
import { text, textFormat } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import type { KnownOrder } from "~/model/checkout/SentOrder";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { ask } from "~/ui/dialog/ask";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { callOff } from "../payment/callOff";
import { showOutcome } from "../result/showOutcome";
import { showOrders } from "./showOrders";

/** So long, in milliseconds, the back end may take for an order, as at the start of a sale. */
const LATE = 5 * 60_000;

/** Whether another order may go out after the one that was sent last. The shopper is told why not. */
export async function mayOrderAnother(): Promise<boolean> {
  const order = await behindLoading(() => read(OpenOrder).look());
  switch (order?.state) {
    case "sent":
      await tellUnknownOrder();
      return false;
    case "likely":
      return !(await isLostOrder(order));
    case "unpaid":
      return callOff();
    case "done":
      showOutcome(order);
      return false;
    case "missing":
      return Date.now() - (order.sentAt ?? 0) > LATE || wantsAnother();
    default:
      return true;
  }
}

/** The answer to an order has got lost. Only the list of orders can tell whether it was placed. */
export async function tellUnknownOrder(): Promise<void> {
  const answers = { orders: text("e_order_history") };
  await ask({ title: text("opc_unknown_order_title"), message: text("opc_unknown_order"), answers });
  showOrders();
}

/** Asks whether to place another order where the one before may only be late. */
export async function wantsAnother(): Promise<boolean> {
  const answers = { another: text("opc_new_order"), orders: text("e_order_history") };
  const title = text("opc_unknown_order_title");
  const answer = await ask({ title, message: text("opc_late_order"), answers });
  if (answer === "orders") showOrders();
  return answer === "another";
}

/** Asks whether an order of the same sum is the one whose answer got lost. Until that is answered nobody knows. */
export async function isLostOrder(order: KnownOrder): Promise<boolean> {
  const open = read(OpenOrder);
  const title = textFormat("opc_likely_order", [order.id]);
  const message = textFormat("opc_likely_order_body", [dong(order.total)]);
  const answers = { other: text("opc_likely_order_no"), it: text("opc_likely_order_yes") };
  const answer = await ask({ title, message, answers });
  if (answer === "other") void open.set(undefined);
  else if (answer === "it") {
    void open.set({ ...order, state: "unpaid" });
    showOutcome(await behindLoading(() => open.look()));
  }
  return answer !== "other";
}
