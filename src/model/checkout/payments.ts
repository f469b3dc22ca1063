import type { CheckoutStep } from "~/core/analytics/eventCodes";
import type { AppInfo } from "../start/AppInfo";
import type { BilingualText } from "../start/appInfoParts";

interface Payment {
  /** What the checkout calls it. */
  titleKey: string;
  /** What an order that is paid so calls it, and with a bank of which it has the code. */
  orderedKey: string;
  withBankKey?: string;
  picture: string;
  /** What the shopper should know before choosing it. */
  note?: (info: AppInfo) => BilingualText | undefined;
  /** The switch with which a store offers it. */
  switch?: string;
  /** Where the answer to an order has the address at which it is paid. */
  address?: "vnpayUrl" | "vnpayCcUrl" | "vnpayQrUrl" | "momoDeeplink";
  /** The step of the checkout that is reported when it is tapped. */
  step?: CheckoutStep;
  /** What the reports call it, where they know it. */
  reportedAs?: "cod" | "momo" | "vnpay" | "zalo";
}

/** The ways to pay for an order, as the checkout offers them. The remote configuration gives each its number. */
export const payments = {
  cod: {
    titleKey: "e_order_payment_cod",
    orderedKey: "e_payment_cod_method_history_order",
    picture: "payment_cod",
    step: ["005", "COD"],
    reportedAs: "cod",
  },
  zalo: {
    titleKey: "e_order_payment_zalopay",
    orderedKey: "e_order_payment_zalopay",
    picture: "payment_zalopay",
    note: info => info.zaloPayNote,
    switch: "payment_zalo_status",
    reportedAs: "zalo",
  },
  momo: {
    titleKey: "e_order_payment_momo",
    orderedKey: "e_order_payment_momo",
    picture: "payment_momo",
    // It comes in the language of the device.
    note: ({ momoPromotionText: words = "" }) => ({ vi: words, en: words }),
    switch: "payment_momo_status",
    address: "momoDeeplink",
    step: ["006", "Momo"],
    reportedAs: "momo",
  },
  vnpayqr: {
    titleKey: "e_order_payment_vnpay_qr",
    orderedKey: "e_payment_vnpay_qr_method_history",
    withBankKey: "e_payment_vnpay_qr_method_history_with_bankcode",
    picture: "payment_vnpay",
    note: info => info.vnPayQrNote,
    switch: "payment_vnpay_qr_status",
    address: "vnpayQrUrl",
    step: ["007", "VNPayQR"],
  },
  vnpay: {
    titleKey: "e_order_payment_atm",
    orderedKey: "e_order_payment_atm",
    withBankKey: "e_payment_atm_method_history_order",
    picture: "payment_atm",
    note: info => info.vnPayNote,
    switch: "payment_vnpay_status",
    address: "vnpayUrl",
    step: ["007", "VNPay"],
    reportedAs: "vnpay",
  },
  vnpaycc: {
    titleKey: "e_order_payment_inter",
    orderedKey: "e_payment_vnpaycc_method_history_order",
    picture: "payment_vnpaycc",
    note: info => info.vnPayCCNote,
    switch: "payment_vnpay_cc_status",
    address: "vnpayCcUrl",
    step: ["010", "VNPayCC"],
    reportedAs: "vnpay",
  },
} satisfies Record<string, Payment>;

export type PaymentType = keyof typeof payments;

export const paymentTypes = Object.keys(payments) as PaymentType[];

/** The same, where any of them may be meant. */
export const paymentBy = (type: PaymentType): Payment => payments[type];
