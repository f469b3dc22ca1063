import { day, hourNow } from "../core/day";
import type { Store } from "../store/stores";

/** The ways to get an order: brought by the store, fetched there, brought by a partner or within the hour. */
export const STANDARD = 1;
export const PICK_UP = 2;
export const PICK_UP_NAME = "Đến siêu thị lấy hàng";
export const PARTNER = 3;
export const FAST = 99;

/** How far a store delivers, and for free; in metres. */
export const FARTHEST = 20_000;
const FREE_WITHIN = 5000;
const FREE_FROM = 200_000;
const BASE_FEE = 15_000;
const FEE_PER_KM = 5000;

export const deliveriesOf = (store: Store) => [
  { id: 1, type: STANDARD, name: "Nhân viên siêu thị giao hàng" },
  { id: 2, type: PICK_UP, name: PICK_UP_NAME },
  { id: 9, type: FAST, name: "Giao nhanh 1 giờ" },
  ...(store.name.startsWith("Vemo")
    ? [{ id: 3, type: PARTNER, name: "Đối tác giao hàng", fee: 22_000 }]
    : []),
];

/** What the store's own people take for the way, by the metres and the price of the order. */
export function feeFor(metres: number, price: number): number {
  if (metres <= FREE_WITHIN && price >= FREE_FROM) return 0;
  return BASE_FEE + Math.ceil(Math.max(metres - FREE_WITHIN, 0) / 1000) * FEE_PER_KM;
}

/** The conditions of the delivery within the hour. */
export const fast = {
  type: 2,
  fee: 5000,
  fee_1h: 15_000,
  total_money_apply: 200_000,
  /** Kilometres. */
  max_distance: 7,
};

export const fastFeeFor = (metres: number) => Math.trunc((metres / 1000) * fast.fee);

const HOURS = [8, 10, 12, 14, 16, 18];
const DAYS = 4;

/** The days on which a store delivers, and their hours. Of today only those that are still to come. */
export function deliveryDays() {
  const now = hourNow();
  return Array.from({ length: DAYS }, (_, offset) => ({
    day: day(offset),
    time_range: HOURS.map((hour, i) => ({ id: i + 1, hour, time_label: `${clock(hour)}-${clock(hour + 2)}` }))
      .filter(({ hour }) => offset > 0 || hour > now)
      .map(({ id, time_label }) => ({ id, time_label })),
  }));
}

const clock = (hour: number) => `${`${hour}`.padStart(2, "0")}:00`;
