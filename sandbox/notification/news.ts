/*
 * Holds the messages that notificationRoutes lists for every reader, after anything pushed since
 * the start. The position in the array carries meaning: index plus one becomes the row's id, and
 * the first two rows count as new. Putting a message on top therefore renumbers all those below
 * it.
 */
import type { Language } from "../core/Devices";

/**
 * The texts go out in both languages with each row.
 */
interface News {
  title: Record<Language, string>;
  /** May be HTML. */
  text: Record<Language, string>;
  /**
   * A path below "/pictures/": "shortcut/fresh" becomes "/pictures/shortcut/fresh".
   */
  picture: string;
  /**
   * Sent with `value` as a pair: this names the kind of target, `value` says which one.
   */
  action: string;
  /**
   * Text even where it holds a number, and empty where the action needs no target.
   */
  value: string;
  /**
   * Counted back from today, so the list never ages: 3 means eight in the morning three days ago.
   * The rows aren't sorted by date later, so this must not decrease down the array.
   */
  daysAgo: number;
}

/** What the chain has sent to everybody, newest first. The first two are still unread. */
export const news: News[] = [
  {
    title: { vi: "Rau quả giảm đến 30%", en: "Up to 30% off greens" },
    text: {
      vi: "<p>Tuần này <b>rau quả tươi</b> giảm đến 30% tại tất cả cửa hàng.</p>",
      en: "<p><b>Fresh greens</b> are up to 30% off in all stores this week.</p>",
    },
    picture: "shortcut/fresh",
    action: "linktocampaign",
    value: "21",
    daysAgo: 0,
  },
  {
    title: { vi: "Giờ mở cửa dịp Tết", en: "Opening hours at Tết" },
    text: {
      vi: "<p>Các cửa hàng mở cửa từ <b>8:00 đến 18:00</b> trong ba ngày Tết.</p>",
      en: "<p>The stores are open from <b>8:00 to 18:00</b> on the three days of Tết.</p>",
    },
    picture: "shortcut/store",
    action: "openPopup",
    value: "",
    daysAgo: 0,
  },
  {
    title: { vi: "Giờ vàng giá sốc", en: "Flash sale prices" },
    text: { vi: "Giảm đến 50%, chỉ trong hôm nay.", en: "Up to 50% off, only today." },
    picture: "shortcut/flash-sale",
    action: "linktoecmcategory",
    value: "0",
    daysAgo: 1,
  },
  {
    title: { vi: "Phiếu ưu đãi mới cho Quý khách", en: "New vouchers for you" },
    text: { vi: "Lưu phiếu ngay để dùng khi thanh toán.", en: "Save them now, use them at the checkout." },
    picture: "shortcut/voucher",
    action: "linktoscene",
    value: "list_voucher",
    daysAgo: 3,
  },
  {
    title: { vi: "Vòng quay may mắn trở lại", en: "The wheel of fortune is back" },
    text: { vi: "Mỗi ngày một lượt quay miễn phí.", en: "One free turn a day." },
    picture: "shortcut/game",
    action: "linktogame",
    value: "7",
    daysAgo: 5,
  },
  {
    title: { vi: "Giao nhanh trong 1 giờ", en: "Delivered within the hour" },
    text: { vi: "Áp dụng cho đơn hàng từ 200,000đ.", en: "For orders of 200,000đ or more." },
    picture: "shortcut/delivery",
    action: "linktoecmcategory",
    value: "0",
    daysAgo: 6,
  },
  {
    title: { vi: "Bữa sáng đủ chất", en: "A good breakfast" },
    text: { vi: "Sữa, ngũ cốc và bánh mì chỉ từ 15,000đ.", en: "Milk, cereals and bread from 15,000đ." },
    picture: "shortcut/milk",
    action: "linktocampaign",
    value: "31",
    daysAgo: 8,
  },
];
