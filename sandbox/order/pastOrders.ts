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
  lines: OrderLine[];
}

/** What the members have ordered online and received, by phone number. */
export const pastOrders: Record<string, PastOrder[]> = {
  "0912345678": [
    {
      id: 700184,
      daysAgo: 9,
      store: 1,
      address: "12 Nguyễn Sơn, Gia Thụy, Long Biên, Hà Nội",
      distance: 1800,
      fee: 15_000,
      lines: [
        {
          barcode: "8936000031015",
          product_name: "Gạo ST25 túi 5 kg",
          quantity: 1,
          normal_price: 199_000,
          promotion_price: 179_000,
        },
        {
          barcode: "8936000021016",
          product_name: "Sữa tươi không đường 1 lít",
          quantity: 4,
          normal_price: 33_000,
          promotion_price: 33_000,
        },
      ],
    },
  ],
};
