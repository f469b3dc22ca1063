import type { Language } from "../core/Devices";

type Texts = Record<Language, string>;

export interface News {
  id: number;
  title: Texts;
  description: Texts;
  /** What `/pictures/newsfeed/` draws. */
  picture: string;
  /** Stands in the feed in its place. */
  video?: string;
  /** The ids of the business units that it is about. */
  units: number[];
  /** What a button below it opens in the app: the kind of target, and its id or name. */
  leadsTo?: { title: string; value: string };
}

/** The chain as a whole, and its brands. */
export const units = [
  { id: 1, title: "My Zu!", thumbnail: "/pictures/brand/zu" },
  { id: 2, title: "Zu!", thumbnail: "/pictures/brand/zu" },
  { id: 3, title: "Vemo", thumbnail: "/pictures/brand/vemo" },
];

export const news: News[] = [
  {
    id: 104,
    title: { vi: "Nồi cơm điện nấu được những gì?", en: "What a rice cooker can do" },
    description: {
      vi: "Cơm, cháo và cả bánh bông lan: xem cách làm trong một phút.",
      en: "Rice, porridge and even a sponge cake, in a video of one minute.",
    },
    picture: "recipe",
    video: "/pictures/video/rice-cooker.mp4",
    units: [1],
  },
  {
    id: 101,
    title: { vi: "Zu! Thủ Đức khai trương", en: "Zu! Thủ Đức opens its doors" },
    description: {
      vi: "Quà tặng cho 500 khách đầu tiên mỗi ngày trong tuần khai trương.",
      en: "Presents for the first 500 customers on every day of the opening week.",
    },
    picture: "store-opening",
    units: [1, 2],
  },
  {
    id: 102,
    title: { vi: "Canh chua tôm cho bữa tối", en: "Sour prawn soup for dinner" },
    description: {
      vi: "Ba mươi phút, sáu nguyên liệu và một nồi canh đúng vị miền Tây.",
      en: "Thirty minutes, six ingredients and a soup as they cook it in the Mekong Delta.",
    },
    picture: "recipe",
    units: [1],
  },
  {
    id: 103,
    title: { vi: "Rau Đà Lạt về Vemo mỗi sáng", en: "Vegetables from Đà Lạt every morning" },
    description: {
      vi: "Theo chân chuyến xe rau từ nông trại đến kệ hàng trong 8 giờ.",
      en: "From the farm to the shelf in eight hours: we went along.",
    },
    picture: "farm",
    units: [3],
    leadsTo: { title: "campaign", value: "21" },
  },
];
