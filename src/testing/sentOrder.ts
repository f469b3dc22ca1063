import type { PaymentType } from "~/model/checkout/payments";
import type { SentOrder, Standing } from "~/model/checkout/SentOrder";

/** An order of nothing, as the phone knows it. */
export const sentOrder = (paymentType: PaymentType, standing: Standing): SentOrder => ({
  total: 0,
  points: 0,
  isInstantDelivery: false,
  storeId: 1,
  storeName: "",
  lines: [],
  day: "",
  paymentType,
  ...standing,
});
