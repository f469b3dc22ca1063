import { day } from "../core/day";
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

function ofThuHa({ daysAgo, isFast, ...order }: PastOrder): Order {
  return {
    customer: "Nguyễn Thu Hà",
    phone: "0912345678",
    bookingDate: day(-daysAgo),
    deliveryDate: day(1 - daysAgo),
    timeLabel: "09:00-11:00",
    window: isFast ? "10:00_11:00" : "",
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
    reason: "",
    ...order,
  };
}

/** What the members have ordered online before, by phone number. */
export const pastOrders = (): Record<string, Order[]> => ({
  "0912345678": [
    { id: 700184, daysAgo: 9, lines: [rice, milk] },
    { id: 700231, daysAgo: 0, status: 1, isFast: true, lines: [{ ...milk, quantity: 6 }] },
    { id: 700230, daysAgo: 0, status: 3, isFast: true, fee: 0, lines: [rice] },
    { id: 700226, daysAgo: 1, status: 1, lines: [{ ...rice, quantity: 2 }, milk] },
    { id: 700197, daysAgo: 5, status: 5, reason: "Khách hàng đổi ý", lines: [milk] },
    // Enough for a second page.
    ...Array.from({ length: 18 }, (_, i) => ({
      id: 699900 - i * 7,
      daysAgo: 20 + i * 6,
      lines: [{ ...milk, quantity: 1 + (i % 5) }, ...(i % 3 === 0 ? [rice] : [])],
    })),
  ].map(ofThuHa),
});
