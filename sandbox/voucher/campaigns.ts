/*
 * Builds the loyalty programme's campaigns from compact rows and describes one of them for an
 * answer. The rows are expanded once, when the module loads, and that step derives the least bill,
 * who pays and whether any are left. Wording and dates wait until a request needs them, because
 * the language depends on the call and the days are kept as offsets.
 */
import type { Language } from "../core/Devices";
import { day } from "../core/day";
import { type SignedCall, say } from "../core/say";
import { pictureOf } from "./pictureOf";

/** A campaign of the loyalty programme, which gives vouchers for points or for nothing. */
export interface Campaign {
  id: number;
  /** Whether the chain pays for it, or its brand. */
  isOfChain: boolean;
  /**
   * The exact text "Zu!" stands for the chain itself, and isOfChain is derived from it.
   */
  brand: string;
  /** What its vouchers are for, where that isn't everything. */
  picture?: string;
  title: Record<Language, string>;
  /** What a voucher is worth, in dong. */
  discount: number;
  /** The least that the cart must come to. */
  total: number;
  /** Its price. */
  points: number;
  /** 0 online, 1 online and in shops, 2 in shops. */
  o2o: 0 | 1 | 2;
  /**
   * Offsets that day() turns into dates, start first. In the rows each start is negative and each
   * end positive, as in -30 and 60.
   */
  days: [from: number, to: number];
  /**
   * Optional in the type, though each campaign built from the rows has it set to true or false.
   */
  isSoldOut?: boolean;
}

/**
 * Position alone gives a value its meaning. Brand, picture and the two titles are all strings, so
 * swapping two of them compiles without complaint. What can be derived, such as the least bill,
 * has no column.
 */
type Row = [
  id: number,
  brand: string,
  picture: string,
  vi: string,
  en: string,
  discount: number,
  points: number,
  o2o: 0 | 1 | 2,
  from: number,
  to: number,
];

/**
 * Rows 701 to 709 cost points; 721 to 725 have a price of 0 and are free. The price need not
 * follow the discount: 708 gives 45,000đ for 500 points.
 */
const rows: Row[] = [
  [701, "Zu!", "", "Phiếu 20,000đ đổi điểm", "20,000đ for points", 20_000, 18_000, 1, -30, 60],
  [702, "Sen Ngọt", "drinks", "Sen Ngọt tặng 30,000đ", "30,000đ from Sen Ngọt", 30_000, 27_000, 0, -20, 45],
  [703, "Zu!", "", "Phiếu mua sắm 50,000đ", "Shopping voucher of 50,000đ", 50_000, 45_000, 1, -12, 75],
  [
    704,
    "Cỏ Lành",
    "milk",
    "Một lốc sữa tươi Cỏ Lành",
    "Four packs of Cỏ Lành milk",
    32_000,
    25_000,
    2,
    -9,
    21,
  ],
  [705, "Belimoa", "", "Belimoa giảm 80,000đ", "80,000đ off Belimoa", 80_000, 70_000, 0, -5, 40],
  [706, "Zu!", "", "Phiếu mua sắm 100,000đ", "Shopping voucher of 100,000đ", 100_000, 90_000, 1, -3, 90],
  [707, "Tekomua", "", "Tekomua giảm 200,000đ", "200,000đ off Tekomua", 200_000, 150_000, 2, -2, 30],
  [708, "Ối Giòn", "gift", "Hộp bánh Ối Giòn", "A box of Ối Giòn biscuits", 45_000, 500, 2, -1, 14],
  [709, "Nhà Sóc", "gift", "Hạt dinh dưỡng Nhà Sóc", "Nuts from Nhà Sóc", 60_000, 55_000, 1, -1, 9],
  [721, "Sông Trăng", "drinks", "Sông Trăng tặng 10,000đ", "10,000đ from Sông Trăng", 10_000, 0, 0, -8, 25],
  [722, "Bếp Mây", "", "Bếp Mây tặng 15,000đ", "15,000đ from Bếp Mây", 15_000, 0, 1, -6, 12],
  [723, "Nếp Xinh", "", "Nếp Xinh tặng 25,000đ", "25,000đ from Nếp Xinh", 25_000, 0, 0, -4, 33],
  [724, "Mây Hồng", "", "Mây Hồng tặng 20,000đ", "20,000đ from Mây Hồng", 20_000, 0, 2, -3, 6],
  [725, "Zu!", "", "Quà thành viên 30,000đ", "A member's gift of 30,000đ", 30_000, 0, 1, -2, 28],
];

/** Of this one there are none left. */
const SOLD_OUT = 709;

/**
 * The least bill is five times the discount, so a voucher takes off at most a fifth: 701 gives
 * 20,000đ off and asks for 100,000đ. The campaigns keep the order of the rows.
 */
export const campaigns: Campaign[] = rows.map(
  ([id, brand, picture, vi, en, discount, points, o2o, from, to]) => ({
    id,
    isOfChain: brand === "Zu!",
    brand,
    picture,
    title: { vi, en },
    discount,
    total: discount * 5,
    points,
    o2o,
    days: [from, to],
    isSoldOut: id === SOLD_OUT,
  }),
);

/** Describes a campaign as the vouchers that it gives are described. */
export function describeCampaign(c: SignedCall, campaign: Campaign) {
  const title = say(c, campaign.title);
  // Fixed to en-US so that both languages group digits with commas, 100000 as "100,000", whatever
  // the locale of the machine.
  const least = campaign.total.toLocaleString("en-US");
  // Campaign 701 reads "bills of 100,000đ or more". The other wording is for a total of 0, which
  // no row here produces.
  const bills = say(c, {
    vi: campaign.total > 0 ? `hóa đơn từ ${least}đ` : "mọi hóa đơn",
    en: campaign.total > 0 ? `bills of ${least}đ or more` : "bills of any amount",
  });
  // Title and brand go out under several keys with the same value. The times run from the first
  // second of the start day to the last of the end day at a fixed +07:00, so the end day counts in
  // full wherever the server runs. For 701 discountAmount is 20000, total 100000 and quillPoint
  // 18000. isSoldOut isn't part of the answer, so a caller that needs it must read the campaign.
  return {
    campaignId: campaign.id,
    name: title,
    title,
    titleSort: title,
    partners: campaign.brand,
    brands: campaign.brand,
    funders: campaign.isOfChain ? ["ZU"] : [],
    description: say(c, {
      vi: `Dùng cho ${bills}. Mỗi thành viên có thể đổi nhiều phiếu.`,
      en: `For ${bills}. Each member can have several.`,
    }),
    conditionVoucher: say(c, {
      vi: `<table><tr><th>Hóa đơn</th><th>Giảm</th></tr><tr><td>Từ ${least}đ</td><td>${campaign.discount.toLocaleString("en-US")}đ</td></tr></table><p>Không quy đổi thành tiền mặt.</p>`,
      en: `<table><tr><th>Bill</th><th>Off</th></tr><tr><td>From ${least}đ</td><td>${campaign.discount.toLocaleString("en-US")}đ</td></tr></table><p>Can't be exchanged for cash.</p>`,
    }),
    conditionImageList: campaign.isOfChain ? [] : [pictureOf(campaign)],
    logo: pictureOf(campaign),
    thumbnail: pictureOf(campaign),
    startDate: `${day(campaign.days[0])}T00:00:00+07:00`,
    endDate: `${day(campaign.days[1])}T23:59:59+07:00`,
    discountAmount: campaign.discount,
    total: campaign.total,
    quillPoint: campaign.points,
    o2o: campaign.o2o,
  };
}
