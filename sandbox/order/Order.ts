import type { Language } from "../core/Devices";
import type { ProgrammeVoucher } from "../voucher/vouchers";

export interface OrderLine {
  barcode: string;
  product_name: string;
  quantity: number;
  /** What one costs, and what it would have cost. */
  normal_price: number;
  promotion_price: number;
}

/** An order as the chain keeps it. All amounts are in dong. */
export interface Order {
  id: number;
  /** The one of the app on which it was placed. */
  language: Language;
  customer: string;
  phone: string;
  /** The days on which it was placed, and on which it comes. */
  bookingDate: string;
  deliveryDate: string;
  /** When on that day: "09:00-11:00". */
  timeLabel: string;
  /** When a fast one comes: "10:40-10:55_31.12.2026". */
  window: string;
  store: number;
  shipping: string;
  address: string;
  /** In metres. */
  distance: number;
  lines: OrderLine[];
  /** For the way to the door, and for being there within the hour. */
  fee: number;
  fee1h: number;
  /** What a voucher takes off the fee. */
  feeDiscount: number;
  voucher?: { code: string; discount: number };
  programmeVouchers: ProgrammeVoucher[];
  points: number;
  payment: Payment;
  status: number;
  /** When it came to each of its steps: "2026-05-01 16:08:00". */
  moves: { status: number; at: string }[];
  /** Why it was called off. */
  reason?: Record<Language, string>;
}

/** What the shop doesn't know of an order before it is placed. */
export type NewOrder = Omit<Order, "id" | "status" | "moves" | "reason">;

export interface Payment {
  /** The way to pay, by the number that the app is told at its start. */
  type: number;
  bankCode: string;
  /** Names the order to the payment service; empty where the courier is paid. */
  token: string;
  isPaid: boolean;
}

/** What the shopper pays for it. */
export function totalOf(order: NewOrder): number {
  const { lines, fee, fee1h, feeDiscount, voucher, programmeVouchers, points } = order;
  const products = lines.reduce((sum, { normal_price, quantity }) => sum + normal_price * quantity, 0);
  const vouchers = (voucher?.discount ?? 0) + discountOf(programmeVouchers);
  return products - vouchers + fee + fee1h - feeDiscount - points;
}

export const discountOf = (vouchers: ProgrammeVoucher[]) =>
  vouchers.reduce((sum, { discount }) => sum + discount, 0);
