/**
 * Holds the paper receipts that receiptRoutes shows to the member with the card and that
 * scanReceiptRoutes looks up by number for its vouchers. A receipt stores no totals, since the
 * routes add up its lines, and it gives its age in days instead of a date.
 */
export interface ReceiptLine {
  /** Its number in the online shop. */
  product: number;
  quantity: number;
  /**
   * For the whole line, not for one piece: 4 milk stand at 132,000, which is 33,000 each.
   */
  paid: number;
}

interface Receipt {
  /**
   * Becomes a date when the list is asked for, so the receipt keeps its age.
   */
  daysAgo: number;
  store_name: string;
  store_code: string;
  /**
   * Must differ across all cards, because a scan searches them together and takes the first match.
   */
  receipt_no: string;
  /** What the discounts took off. */
  saved: number;
  lines: ReceiptLine[];
}

const line = (product: number, quantity: number, paid: number): ReceiptLine => ({ product, quantity, paid });

const tomatoes = 1201;
const eggs = 1301;
const mackerel = 1401;
const milk = 2101;
const rice = 3101;
const fishSauce = 3301;
const oil = 3302;
const detergent = 5101;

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
        line(rice, 1, 179_000),
        line(milk, 4, 132_000),
        line(eggs, 2, 76_000),
        line(tomatoes, 1, 18_900),
      ],
    },
    {
      daysAgo: 11,
      store_name: "Zu! Long Biên",
      store_code: "1101",
      receipt_no: "110100379027",
      saved: 0,
      lines: [line(milk, 2, 66_000), line(mackerel, 1, 52_000), line(fishSauce, 1, 58_500)],
    },
    {
      daysAgo: 38,
      store_name: "Vemo Cầu Giấy",
      store_code: "2103",
      receipt_no: "210300120486",
      saved: 45_000,
      lines: [line(detergent, 1, 154_000), line(eggs, 1, 38_000)],
    },
  ],
  "8800001000024": [
    {
      daysAgo: 1,
      store_name: "Zu! Tân Phú",
      store_code: "1310",
      receipt_no: "131000921764",
      saved: 120_000,
      lines: [line(rice, 10, 1_750_000), line(oil, 6, 1_434_000)],
    },
  ],
};
