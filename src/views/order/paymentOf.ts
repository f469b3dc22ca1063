import { text, textFormat } from "~/locale/AppTranslations";
import type { TrackingDetail } from "~/model/order/TrackingDetail";

/** How an order is paid. */
export function paymentOf({ orderType, bankCode }: TrackingDetail): string {
  switch (orderType) {
    case 1:
      return text("e_payment_cod_method_history_order");
    case 2:
      return textFormat("e_payment_atm_method_history_order", [bankCode]);
    case 4:
      return text("e_payment_vnpaycc_method_history_order");
    case 5:
      return text("e_order_payment_zalopay");
    case 6:
      return bankCode
        ? textFormat("e_payment_vnpay_qr_method_history_with_bankcode", [bankCode])
        : text("e_payment_vnpay_qr_method_history");
    default:
      return text("e_order_payment_momo");
  }
}
