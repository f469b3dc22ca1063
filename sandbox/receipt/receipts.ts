export interface ReceiptLine {
  product_name: string;
  barcode: string;
  quantity: number;
  paid: number;
}

interface Receipt {
  daysAgo: number;
  store_name: string;
  store_code: string;
  receipt_no: string;
  /** What the discounts took off. */
  saved: number;
  lines: ReceiptLine[];
}

const line = (product_name: string, barcode: string, quantity: number, paid: number): ReceiptLine => ({
  product_name,
  barcode,
  quantity,
  paid,
});

const rice = "Gạo ST25 túi 5 kg";
const milk = "Sữa tươi không đường 1 lít";
const eggs = "Trứng gà ta hộp 10 quả";

/** The paper receipts of the stores, by the physical card that was shown at the till. */
export const receipts: Record<string, Receipt[]> = {
  "8800001000017": [
    {
      daysAgo: 2,
      store_name: "Zu! Long Biên",
      store_code: "1101",
      receipt_no: "110100384512",
      saved: 21_000,
      lines: [
        line(rice, "8936000031015", 1, 179_000),
        line(milk, "8936000021016", 4, 132_000),
        line(eggs, "8936000013011", 2, 76_000),
        line("Cà chua Đà Lạt 500 g", "8936000012014", 1, 18_900),
      ],
    },
    {
      daysAgo: 11,
      store_name: "Zu! Long Biên",
      store_code: "1101",
      receipt_no: "110100379027",
      saved: 0,
      lines: [
        line(milk, "8936000021016", 2, 66_000),
        line("Cá bạc má 500 g", "8936000014018", 1, 52_000),
        line("Nước mắm 40 độ đạm 500 ml", "8936000033019", 1, 58_500),
      ],
    },
    {
      daysAgo: 38,
      store_name: "Vemo Cầu Giấy",
      store_code: "2103",
      receipt_no: "210300120486",
      saved: 45_000,
      lines: [
        line("Nước giặt hương hoa 3.6 kg", "8936000051013", 1, 154_000),
        line(eggs, "8936000013011", 1, 38_000),
      ],
    },
  ],
  "8800001000024": [
    {
      daysAgo: 1,
      store_name: "Zu! Tân Phú",
      store_code: "1310",
      receipt_no: "131000921764",
      saved: 120_000,
      lines: [
        line(rice, "8936000031015", 10, 1_750_000),
        line("Dầu ăn can 5 lít", "8936000033026", 6, 1_434_000),
      ],
    },
  ],
};
