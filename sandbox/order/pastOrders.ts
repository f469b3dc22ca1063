interface OrderLine {
  barcode: string;
  product_name: string;
  quantity: number;
  normal_price: number;
  promotion_price: number;
}

interface PastOrder {
  id: number;
  daysAgo: number;
  store: number;
  address: string;
  distance: number;
  fee: number;
  /** How far it is; it has arrived, unless told otherwise. */
  status?: number;
  /** Whether it comes within the hour. */
  isInstant?: boolean;
  reason?: string;
  lines: OrderLine[];
}

const rice = {
  barcode: "8936000031015",
  product_name: "Gạo ST25 túi 5 kg",
  quantity: 1,
  normal_price: 179_000,
  promotion_price: 199_000,
};
const milk = {
  barcode: "8936000021016",
  product_name: "Sữa tươi không đường 1 lít",
  quantity: 4,
  normal_price: 33_000,
  promotion_price: 0,
};
const atHome = {
  store: 1,
  address: "12 Nguyễn Sơn, Gia Thụy, Long Biên, Hà Nội",
  distance: 1800,
  fee: 15_000,
};

/** What the members have ordered online and received, by phone number. */
export const pastOrders: Record<string, PastOrder[]> = {
  "0912345678": [
    { ...atHome, id: 700184, daysAgo: 9, lines: [rice, milk] },
    { ...atHome, id: 700231, daysAgo: 0, status: 1, isInstant: true, lines: [{ ...milk, quantity: 6 }] },
    { ...atHome, id: 700230, daysAgo: 0, status: 3, isInstant: true, fee: 0, lines: [rice] },
    { ...atHome, id: 700226, daysAgo: 1, status: 1, lines: [{ ...rice, quantity: 2 }, milk] },
    {
      ...atHome,
      id: 700197,
      daysAgo: 5,
      status: 5,
      reason: "Khách hàng đổi ý",
      lines: [milk],
    },
    // Enough for a second page.
    ...Array.from({ length: 18 }, (_, i) => ({
      ...atHome,
      id: 699900 - i * 7,
      daysAgo: 20 + i * 6,
      lines: [{ ...milk, quantity: 1 + (i % 5) }, ...(i % 3 === 0 ? [rice] : [])],
    })),
  ],
};
