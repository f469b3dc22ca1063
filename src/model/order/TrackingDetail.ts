import type { JsonReader } from "~/core/JsonReader";

/** What the back end calls the way of delivery that is none. */
const PICK_UP = "Đến siêu thị lấy hàng";

/** One order in full. Amounts are in dong. */
export type TrackingDetail = ReturnType<typeof readTrackingDetail>;
export const readTrackingDetail = (json: JsonReader) => ({
  id: json.text("id"),
  store: json.int("store"),
  customerName: json.text("customer_name", ""),
  phone: json.text("phone", ""),
  /** The back end keeps the comma with which it was sent. */
  address: json.text("address", "").replace(/,\s*$/, ""),
  /** The days on which it was placed and on which it comes, as the shopper reads them: "31/12/2026". */
  bookingDate: json.text("booking_date"),
  deliveryDate: json.text("delivery_date", ""),
  /** The hours on that day: "09:00-11:00". */
  timeLabel: json.text("time_label", ""),
  totalItems: json.int("total_items", 0),
  /** In metres. */
  deliveryDistance: json.int("delivery_distance", 0),
  /** When a fast delivery comes: "10:00_11:00". */
  deliveryTime1h: json.text("delivery_time1h", ""),
  isInstant: json.value("type") === 1,
  shippingName: json.text("shipping_name", ""),
  /** Whether the shopper fetches it at the store. */
  isPickup: json.text("shipping_name", "") === PICK_UP,
  status: trackingStatus(json.int("status", 0)),
  reasonCancel: json.text("reason_cancel", ""),
  /** How it is paid, by the back end's number. */
  orderType: json.int("order_type"),
  bankCode: json.text("bank_code", ""),
  paymentStatus: json.text("payment_status", ""),
  totalPriceNormal: json.int("total_price_normal"),
  deliveryFeeOld: json.int("delivery_fee_old", 0),
  deliveryFee: json.int("delivery_fee", 0),
  deliveryFeeVoucher: json.int("delivery_fee_voucher", 0),
  fee1h: json.int("fee1h", 0),
  promotionCode: json.text("promotion_code", ""),
  promotionValue: json.text("promotion_value", ""),
  totalPriceLoyaltyPoint: json.int("total_price_loyalty_point", 0),
  /** What vouchers of all kinds take off. */
  voucherDiscount:
    json.int("total_price_pmh", 0) +
    json.int("total_price_voucher", 0) +
    json.int("total_price_loyalty_voucher", 0),
  /** What the store says to its customers these days, and a picture with it. */
  campaign: { vi: json.text("storeCampaginDes", ""), en: json.text("storeCampaginDesEn", "") },
  campaignImage: json.text("storeCampaginImage", ""),
  items: json.wholeList("items", readTrackingProduct),
});

export type TrackingProductDetail = ReturnType<typeof readTrackingProduct>;
const readTrackingProduct = (json: JsonReader) => ({
  barcode: json.text("barcode"),
  goldcode: json.text("goldcode", ""),
  productName: json.text("product_name"),
  quantity: json.int("quantity"),
  /** What it costs; the other is what it would have cost, where there is a difference. */
  normalPrice: json.int("normal_price"),
  promotionPrice: json.int("promotion_price", 0),
  thumbnail: json.text("thumbnail", ""),
  frame: json.text("frame", ""),
});

/** The steps of an order, by their number. */
export const orderSteps = ["pending", "confirmed", "preparing", "delivering", "finished", "cancelled"];
export const DELIVERING = orderSteps.indexOf("delivering");
export const CANCELLED = orderSteps.indexOf("cancelled");

/** The back end knows two more steps, which look like others to the member. */
const trackingStatus = (status: number) => ({ 6: 1, 7: 5 })[status] ?? status;
