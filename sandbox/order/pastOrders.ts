import { PICK_UP_NAME } from "../checkout/delivery";
import { day, moment } from "../core/day";
import type { Order, OrderLine } from "./Order";

const rice: OrderLine = {
  barcode: "8936000031015",
  product_name: "Gạo ST25 túi 5 kg",
  quantity: 1,
  normal_price: 179_000,
  promotion_price: 199_000,
};
const milk: OrderLine = {
  barcode: "8936000021016",
  product_name: "Sữa tươi không đường 1 lít",
  quantity: 4,
  normal_price: 33_000,
  promotion_price: 0,
};

const CASH = { type: 1, bankCode: "", token: "", isPaid: false };

interface PastOrder extends Partial<Order> {
  id: number;
  daysAgo: number;
  lines: OrderLine[];
  /** Whether it comes within the hour. */
  isFast?: boolean;
}

/** When an order that came yesterday or earlier got to its steps: it was packed in the morning after. */
const HOURS = ["19:10", "19:25", "08:05", "08:50", "09:40"];

/** The steps of an order until now. One of today has got as far within the last hour. */
function movesOf({ daysAgo, status = 4, shipping }: PastOrder): Order["moves"] {
  const road = status === 5 ? [0, 5] : [0, 1, 2, 3, 4].slice(0, status + 1);
  const taken = shipping === PICK_UP_NAME ? road.filter(step => step !== 3) : road;
  return taken.map((step, i) => ({
    status: step,
    at:
      daysAgo === 0
        ? moment(5 + 15 * (taken.length - 1 - i))
        : `${day(i < 2 ? -daysAgo : 1 - daysAgo)} ${HOURS[i]}:00`,
  }));
}

/** Within the next half an hour: "10:40-10:55_31.12.2026". */
function windowNow(): string {
  const [start, end] = [moment(-10), moment(-25)];
  const date = end.slice(0, 10).split("-").toReversed().join(".");
  return `${start.slice(11, 16)}-${end.slice(11, 16)}_${date}`;
}

function ofThuHa(past: PastOrder): Order {
  const { daysAgo, isFast, ...order } = past;
  const [{ at: placed }] = movesOf(past);
  return {
    language: "vi",
    customer: "Nguyễn Thu Hà",
    phone: "0912345678",
    bookingDate: placed.slice(0, 10),
    deliveryDate: day(isFast ? 0 : 1 - daysAgo),
    timeLabel: "09:00-11:00",
    window: isFast ? windowNow() : "",
    store: 1,
    shipping: "Nhân viên siêu thị giao hàng",
    address: "12 Nguyễn Sơn, Phường Gia Thụy, Quận Long Biên, Thành phố Hà Nội",
    distance: 1800,
    fee: 15_000,
    fee1h: isFast ? 10_000 : 0,
    feeDiscount: 0,
    programmeVouchers: [],
    points: 0,
    payment: CASH,
    status: 4,
    moves: movesOf(past),
    ...order,
  };
}

/** What the members have ordered online before, by username: the phone number may change. */
export const pastOrders = (): Record<string, Order[]> => ({
  zu100001: [
    { id: 700184, daysAgo: 9, lines: [rice, milk] },
    { id: 700231, daysAgo: 0, status: 1, isFast: true, lines: [{ ...milk, quantity: 6 }] },
    { id: 700230, daysAgo: 0, status: 3, isFast: true, fee: 0, lines: [rice] },
    { id: 700226, daysAgo: 1, status: 1, deliveryDate: day(1), lines: [{ ...rice, quantity: 2 }, milk] },
    { id: 700204, daysAgo: 3, shipping: PICK_UP_NAME, fee: 0, distance: 0, lines: [milk, rice] },
    {
      id: 700197,
      daysAgo: 5,
      status: 5,
      reason: { vi: "Khách hàng đổi ý", en: "The customer changed their mind" },
      lines: [milk],
    },
    // Enough for a second page.
    ...Array.from({ length: 17 }, (_, i) => ({
      id: 699900 - i * 7,
      daysAgo: 20 + i * 6,
      lines: [{ ...milk, quantity: 1 + (i % 5) }, ...(i % 3 === 0 ? [rice] : [])],
    })),
  ].map(ofThuHa),
});
