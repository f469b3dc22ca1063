/*
 * Places orders, calls them off and reports unpaid ones. The first two go through
 * `mainApi.change`, whose answer keeps a refusal apart from an answer that got lost; the last is a
 * plain `post`, which gives undefined for either. Placing an order also reports what went wrong,
 * without altering what the caller gets.
 */
import { type Answer, isLost } from "~/core/Answer";
import { mainApi } from "~/core/mainApi";
import { type OrderRefusal, type PlacedOrder, readPlacedOrder } from "~/model/checkout/PlacedOrder";
import { TaggedError } from "~/platform/crash";
import { describeOrder, type Order } from "./describeOrder";

/** An order is waited for behind a loading dialog. */
const ORDERING = 60_000;
const CANCELLING = 10_000;

export const OrderRepository = {
  async checkOut(order: Order): Promise<Answer<PlacedOrder, OrderRefusal>> {
    const report = (reason: string) => reportError(new TaggedError(reason, { checkout: order.buyer.phone }));
    const answer = await mainApi.change<PlacedOrder, OrderRefusal>(
      "/loyalty/checkout/index",
      describeOrder(order),
      answer => readPlacedOrder(answer.object("message")),
      {
        as: "cart",
        ofMember: true,
        anyStatus: true,
        timeout: ORDERING,
        refused(refusal, status) {
          const message = refusal.value("message");
          // Written as JSON because the message is passed on as it came, and need not be text.
          report(`the order was refused: ${status}, ${JSON.stringify(message)}`);
          return { message };
        },
      },
    );
    // Lost isn't refused: the order may have been placed all the same, so the caller has to tell
    // the two apart.
    if (isLost(answer)) report("the answer to the order got lost, or can't be read");
    return answer;
  },

  /** Calls off an order that isn't paid. */
  cancelOrder(order: number): Promise<Answer<true>> {
    return mainApi.change("/order2/cancel", { order }, () => true as const, {
      ofMember: true,
      timeout: CANCELLING,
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
