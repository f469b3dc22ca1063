import { hearNext, isServed, showPage } from "./service";

interface Payment {
  zptoken: string;
  merchant_app_id: number;
}

/** The ZaloPay app. On a device: ZaloPay's own kit opens it. */
export const zaloPay = {
  isReady: isServed,
  /** Has an order paid there. Gives "payment_success", "user_canceled", or any other word where it failed. */
  async payOrder(payment: Payment): Promise<string> {
    if (!isServed()) return "payment_failed";
    const result = hearNext<string>("zaloPay", "result");
    showPage(
      "zaloPay",
      "payOrder",
      { ...payment, is_prod: true },
      `/services/payment/zalo/${payment.zptoken}`,
    );
    return result;
  },
};
