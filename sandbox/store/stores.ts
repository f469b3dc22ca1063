/** A store of the chain, with what a shopper reads about it in both languages. */
export interface Store {
  /**
   * Must be unique, because lookups take the first store that matches. It also ends the store's
   * picture path and, for Vemo stores, decides which services are offered.
   */
  id: number;
  /**
   * Also unique, and not the same as the id. In this list it starts with 1 for Zu! and 2 for Vemo
   * and ends in the two-digit id, as in 2103 for Vemo store 3.
   */
  siteCode: number;
  /** 1, 4 and 6 lie in the north, 2 in the centre, 3, 5 and 7 in the south. */
  region: 1 | 2 | 3 | 4 | 5 | 6 | 7;
  /**
   * Has to begin with "Zu!" or "Vemo" and a space: describeServices and the test read the brand
   * from it. It is the same in both languages.
   */
  name: string;
  /**
   * Goes out unchanged, in Vietnamese, whatever the language of the device.
   */
  address: string;
  /**
   * Decimal degrees as a number, which the test holds between 8 and 23.5. The answers turn it into
   * text.
   */
  latitude: number;
  /**
   * The test holds it between 102 and 109.5. Store 9, the easternmost, comes close with 109.2226.
   */
  longitude: number;
  /**
   * A 24-hour time with a leading zero, such as "07:30". It is passed on as text without being
   * parsed.
   */
  opens: string;
  closes: string;
  /**
   * Text, because a number would lose the leading 0 and the spaces.
   */
  phone: string;
  /**
   * False for stores 9 and 15. The test expects exactly two such stores, so a third needs a change
   * there.
   */
  sellsOnline: boolean;
  /** Takes part in the loyalty programme. */
  takesPoints: boolean;
}

/**
 * Defaults for the Zu! stores. Each entry spreads them first, so a field written after them wins:
 * store 15 sets sellsOnline to false and still takes points.
 */
const zu = { opens: "07:30", closes: "22:00", sellsOnline: true, takesPoints: true };
/**
 * The same for the six Vemo stores, which open and close half an hour later. Store 9 overrides
 * both flags.
 */
const vemo = { opens: "08:00", closes: "22:30", sellsOnline: true, takesPoints: true };

/**
 * The store list is sent in this order, and a test reads its first entry. The objects are shared
 * by all requests, so code that describes a store must build a new object and leave these
 * unchanged.
 */
export const stores: Store[] = [
  {
    ...zu,
    id: 1,
    siteCode: 1101,
    region: 1,
    name: "Zu! Long Biên",
    address: "7-9 Nguyễn Văn Linh, phường Gia Thụy, quận Long Biên, Hà Nội",
    latitude: 21.0483,
    longitude: 105.8865,
    phone: "024 7300 1101",
  },
  {
    ...zu,
    id: 2,
    siteCode: 1102,
    region: 1,
    name: "Zu! Hà Đông",
    address: "102 Trần Phú, phường Mộ Lao, quận Hà Đông, Hà Nội",
    latitude: 20.9808,
    longitude: 105.7876,
    phone: "024 7300 1102",
  },
  {
    ...vemo,
    id: 3,
    siteCode: 2103,
    region: 1,
    name: "Vemo Cầu Giấy",
    address: "241 Xuân Thủy, phường Dịch Vọng Hậu, quận Cầu Giấy, Hà Nội",
    latitude: 21.0364,
    longitude: 105.7823,
    phone: "024 7300 2103",
  },
  {
    ...zu,
    id: 4,
    siteCode: 1104,
    region: 4,
    name: "Zu! Hải Phòng",
    address: "1 Hồ Sen, phường Trại Cau, quận Lê Chân, Hải Phòng",
    latitude: 20.8486,
    longitude: 106.6786,
    phone: "0225 730 1104",
  },
  {
    ...vemo,
    id: 5,
    siteCode: 2105,
    region: 6,
    name: "Vemo Hạ Long",
    address: "88 Lê Thánh Tông, phường Hồng Gai, thành phố Hạ Long, Quảng Ninh",
    latitude: 20.9515,
    longitude: 107.0841,
    phone: "0203 730 2105",
  },
  {
    ...zu,
    id: 6,
    siteCode: 1206,
    region: 2,
    name: "Zu! Đà Nẵng",
    address: "255 Hùng Vương, phường Vĩnh Trung, quận Thanh Khê, Đà Nẵng",
    latitude: 16.0666,
    longitude: 108.2134,
    phone: "0236 730 1206",
  },
  {
    ...vemo,
    id: 7,
    siteCode: 2207,
    region: 2,
    name: "Vemo Huế",
    address: "25 Hùng Vương, phường Phú Nhuận, thành phố Huế, Thừa Thiên Huế",
    latitude: 16.4618,
    longitude: 107.5951,
    phone: "0234 730 2207",
  },
  {
    ...zu,
    id: 8,
    siteCode: 1208,
    region: 2,
    name: "Zu! Nha Trang",
    address: "60 Thái Nguyên, phường Phương Sài, thành phố Nha Trang, Khánh Hòa",
    latitude: 12.2479,
    longitude: 109.1862,
    phone: "0258 730 1208",
  },
  {
    ...vemo,
    id: 9,
    siteCode: 2209,
    region: 2,
    name: "Vemo Quy Nhơn",
    address: "7 Đống Đa, phường Thị Nại, thành phố Quy Nhơn, Bình Định",
    latitude: 13.7847,
    longitude: 109.2226,
    phone: "0256 730 2209",
    sellsOnline: false,
    takesPoints: false,
  },
  {
    ...zu,
    id: 10,
    siteCode: 1310,
    region: 3,
    name: "Zu! Tân Phú",
    address: "30 Tân Thắng, phường Sơn Kỳ, quận Tân Phú, Thành phố Hồ Chí Minh",
    latitude: 10.8017,
    longitude: 106.6183,
    phone: "028 7300 1310",
  },
  {
    ...vemo,
    id: 11,
    siteCode: 2311,
    region: 3,
    name: "Vemo Quận 7",
    address: "101 Tôn Dật Tiên, phường Tân Phú, Quận 7, Thành phố Hồ Chí Minh",
    latitude: 10.7289,
    longitude: 106.7188,
    phone: "028 7300 2311",
  },
  {
    ...zu,
    id: 12,
    siteCode: 1312,
    region: 3,
    name: "Zu! Thủ Đức",
    address: "216 Võ Văn Ngân, phường Bình Thọ, thành phố Thủ Đức, Thành phố Hồ Chí Minh",
    latitude: 10.8506,
    longitude: 106.7651,
    phone: "028 7300 1312",
  },
  {
    ...vemo,
    id: 13,
    siteCode: 2513,
    region: 5,
    name: "Vemo Biên Hòa",
    address: "1096 Phạm Văn Thuận, phường Tân Mai, thành phố Biên Hòa, Đồng Nai",
    latitude: 10.9558,
    longitude: 106.8505,
    phone: "0251 730 2513",
  },
  {
    ...zu,
    id: 14,
    siteCode: 1714,
    region: 7,
    name: "Zu! Cần Thơ",
    address: "209 đường 30 Tháng 4, phường Xuân Khánh, quận Ninh Kiều, Cần Thơ",
    latitude: 10.0262,
    longitude: 105.7744,
    phone: "0292 730 1714",
  },
  {
    ...zu,
    id: 15,
    siteCode: 1515,
    region: 5,
    name: "Zu! Vũng Tàu",
    address: "36 Nguyễn Thái Học, phường 7, thành phố Vũng Tàu, Bà Rịa - Vũng Tàu",
    latitude: 10.3546,
    longitude: 107.0868,
    phone: "0254 730 1515",
    sellsOnline: false,
  },
];
