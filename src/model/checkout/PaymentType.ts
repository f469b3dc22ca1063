/** A way to pay for an order: on delivery, or through one of the payment services. */
export type PaymentType = "cod" | "momo" | "vnpay" | "vnpaycc" | "vnpayqr" | "zalo";
