import { mainApi } from "~/core/mainApi";
import { type OrderRefusal, type PlacedOrder, readPlacedOrder } from "~/model/checkout/PlacedOrder";
import { TaggedError } from "~/platform/crash";
import { describeOrder, type Order } from "./describeOrder";

/** An order is waited for behind a loading dialog. */
const ORDERING = 60_000;
const CANCELLING = 10_000;

/** What comes of an order that was sent. Without an answer nobody knows whether the back end has taken it. */
export type OrderOutcome = PlacedOrder | OrderRefusal | { status: "told" } | { status: "unknown" };

export const OrderRepository = {
  async checkOut(order: Order): Promise<OrderOutcome> {
    const outcome = await mainApi.post<OrderOutcome>(
      "/loyalty/checkout/index",
      describeOrder(order),
      answer => readPlacedOrder(answer.object("message")),
      {
        ofMember: true,
        anyStatus: true,
        timeout: ORDERING,
        told: { status: "told" },
        refused(refusal, status) {
          const message = refusal.value("message");
          const reason = `the order was refused: ${status}, ${JSON.stringify(message)}`;
          reportError(new TaggedError(reason, { checkout: order.buyer.phone }));
          return { status: "error", message };
        },
      },
    );
    return outcome ?? { status: "unknown" };
  },

  /** Calls off an order that isn't paid. Nothing comes where the back end doesn't answer. */
  cancelOrder(order: number): Promise<boolean | undefined> {
    return mainApi.post<boolean>("/order2/cancel", { order }, () => true, {
      ofMember: true,
      timeout: CANCELLING,
      refused: () => false,
    });
  },

  /** Tells the back end that an order wasn't paid in the ZaloPay app. */
  requestZaloNotification(
    order: number,
    { isCancelled }: { isCancelled: boolean },
  ): Promise<true | undefined> {
    const body = { order_id: order, error_code: isCancelled ? 1 : 0 };
    return mainApi.post("/paymentZalo/noti", body, () => true as const);
  },
};
