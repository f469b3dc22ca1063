import { Hono } from "hono";
import { success } from "../core/envelopes";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { type Order, totalOf } from "../order/Order";
import { banks, codeBanks, describeBank } from "./banks";
import { drawPaymentPage, type Outcome, outcomes } from "./paymentPage";
import { nameOfPayment } from "./payments";

/** The banks, and the pages of the payment services, on which a shopper pays, calls it off, or fails to. */
export function paymentRoutes({ orders, deliveries }: SandboxState) {
  const routes = new Hono<SignedRequest>();

  routes.get("/api/payment/listBank", c => success(c, "", { data: banks.map(describeBank) }));
  routes.get("/api/payment/listBankQrcode", c => success(c, "", { data: codeBanks.map(describeBank) }));

  const find = (token: string) =>
    orders.find(({ payment }) => payment.token !== "" && payment.token === token);

  routes.get("/services/payment/:method/:token", c => {
    const order = find(c.req.param("token"));
    return order ? c.html(drawPaymentPage(pageOf(order))) : c.notFound();
  });

  routes.post("/services/payment/:method/:token", async c => {
    const order = find(c.req.param("token"));
    const { outcome } = await c.req.parseBody();
    if (!order || !isOutcome(outcome)) return c.notFound();
    if (outcome === "paid" && !order.payment.isPaid) orders.pay(order);
    const report = reports[nameOfPayment(order)]?.(outcome);
    // The shopper goes back to the app by themselves, or the service's page is one within the app.
    if (report) deliveries.send({ state: "background", tap: report });
    return c.html(drawPaymentPage({ ...pageOf(order), outcome }));
  });

  return routes;
}

const pageOf = (order: Order) => ({
  language: order.language,
  order: order.id,
  total: totalOf(order),
  isPaid: order.payment.isPaid,
});

const isOutcome = (text: unknown): text is Outcome => outcomes.includes(text as Outcome);

const RETURN_ADDRESS = "https://www.my-zu.example/payment";

/** How each service that has an app of its own tells ours what came of it. */
const reports: Record<string, (outcome: Outcome) => { report: string; value: unknown }> = {
  momo: outcome => {
    const [code, message] = {
      paid: [0, "Successful."],
      cancelled: [1006, "Cancelled."],
      failed: [99, "Failed."],
    }[outcome];
    return { report: "dynamicLinks/link", value: `${RETURN_ADDRESS}?resultCode=${code}&message=${message}` };
  },
  zalo: outcome => ({
    report: "zaloPay/result",
    value: { paid: "payment_success", cancelled: "user_canceled", failed: "payment_failed" }[outcome],
  }),
  vnpayqr: outcome => ({
    report: "vnpay/PaymentBack",
    value: { resultCode: { paid: 0, cancelled: 24, failed: 99 }[outcome] },
  }),
};
