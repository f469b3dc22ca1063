import type { Order } from "../order/Order";
import { createConfiguration } from "../start/remoteConfiguration";

/** The ways to pay, with the numbers that the app is told at its start. */
export const payments = Object.entries(createConfiguration("vi").order_payment as Record<string, string>).map(
  ([id, name]) => ({ id: Number(id), name }),
);

export const nameOfPayment = ({ payment }: Order) =>
  payments.find(({ id }) => id === payment.type)?.name ?? "";

/** Where the shopper pays, as each payment service wants it. */
export function describePayment(order: Order, origin: string): Record<string, unknown> {
  const name = nameOfPayment(order);
  const { token } = order.payment;
  const url = `${origin}/services/payment/${name}/${token}`;
  const zalo = {
    zp_trans_token: token,
    app_id: 2553,
    order_url: url,
    return_code: 1,
    return_message: "",
    sub_return_code: 1,
    sub_return_message: "",
    order_token: token,
  };
  const blocks: Record<string, object> = {
    vnpay: { info_payment: { url } },
    vnpaycc: { info_payment_vnpay_cc: { url } },
    vnpayqr: { info_payment_vnpay_qr: { url } },
    momo: { info_payment_momo: { deeplink: url } },
    zalo: { info_payment_zalo: zalo },
  };
  return { ...blocks[name] };
}
