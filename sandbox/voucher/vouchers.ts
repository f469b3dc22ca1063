import type { Language } from "../core/Devices";
import { day } from "../core/day";
import { pictureOf } from "./pictureOf";
import { shopVouchers } from "./shopVouchers";

/** A voucher of the shop: 1 is a brand's, 2 a purchase voucher, 3 one for the delivery. */
export interface Voucher {
  id: number;
  type: 1 | 2 | 3;
  code: string;
  /** What it is for, where it isn't for everything. */
  picture?: string;
  title: Record<Language, string>;
  condition: Record<Language, string>;
  discount: number;
  percent: number;
  /** The least that the cart must come to. */
  total: number;
  /** The shelf whose products it is for, where it isn't for all. */
  shelf?: number;
  /** How many of each product it is for, where it has such a list. */
  limits?: Record<number, number>;
  /** Whether nobody can use it any more. */
  isUsedUp?: boolean;
  /** The most that a percentage takes off, in dong. */
  cap?: number;
  /** What the till scans. */
  tillCode?: string;
  /** Whose products it is for. */
  brand?: string;
  /** The ways of delivery for which it holds. */
  deliveries?: string[];
  /** The only store that takes it, where not all do. */
  siteCode?: number;
  /** From when to when it holds, in days from now. */
  days?: [from: number, to: number];
}

export const vouchers: Voucher[] = [
  {
    id: 1,
    type: 1,
    code: "SUA10",
    picture: "milk",
    title: { vi: "Giảm 10% sữa tươi", en: "10% off fresh milk" },
    condition: { vi: "Đơn có sữa tươi từ 150,000đ", en: "Fresh milk for 150,000đ or more" },
    discount: 0,
    percent: 10,
    total: 150_000,
    shelf: 21,
  },
  {
    id: 2,
    type: 2,
    code: "CHAO50",
    title: { vi: "Tặng 50,000đ cho khách mới", en: "50,000đ for new customers" },
    condition: { vi: "Đơn đầu tiên từ 200,000đ", en: "First order of 200,000đ or more" },
    discount: 50_000,
    percent: 0,
    total: 200_000,
  },
  {
    id: 3,
    type: 3,
    code: "GIAO15",
    picture: "delivery",
    title: { vi: "Giảm 15,000đ phí giao hàng", en: "15,000đ off the delivery" },
    condition: { vi: "Đơn từ 200,000đ", en: "Orders of 200,000đ or more" },
    discount: 15_000,
    percent: 0,
    total: 200_000,
  },
  {
    id: 4,
    type: 2,
    code: "TRAICAY20",
    title: { vi: "Giảm 20,000đ trái cây", en: "20,000đ off fruit" },
    condition: { vi: "Tối đa 3 kg táo và 3 kg cam", en: "Up to 3 kg of apples and 3 kg of oranges" },
    discount: 20_000,
    percent: 0,
    total: 100_000,
    limits: { 1101: 3, 1102: 3 },
  },
  {
    id: 5,
    type: 1,
    code: "HETLUOT",
    picture: "milk",
    title: { vi: "Giảm 15% cho 1,000 khách đầu tiên", en: "15% off for the first 1,000 customers" },
    condition: { vi: "Đơn từ 100,000đ", en: "Orders of 100,000đ or more" },
    discount: 0,
    percent: 15,
    total: 100_000,
    isUsedUp: true,
  },
  ...shopVouchers,
];

/** Whether it holds today. */
export const isNow = ({ days }: Voucher) => !days || (days[0] <= 0 && days[1] >= 0);

/** A voucher of the loyalty programme, which a member has got for points. */
export interface ProgrammeVoucher {
  id: number;
  /** Whether the chain pays for it, or a partner. */
  isOfChain: boolean;
  token: string;
  title: Record<Language, string>;
  discount: number;
  total: number;
  /** When the member got it. */
  date: string;
}

export const programmeVouchers: ProgrammeVoucher[] = [
  {
    id: 701,
    isOfChain: true,
    token: "ZU-7F3K-20",
    title: { vi: "Phiếu 20,000đ đổi điểm", en: "20,000đ for points" },
    discount: 20_000,
    total: 100_000,
    date: `${day(-3)}T08:00:00Z`,
  },
  {
    id: 702,
    isOfChain: false,
    token: "SN-91QD-30",
    title: { vi: "Sen Ngọt tặng 30,000đ", en: "30,000đ from Sen Ngọt" },
    discount: 30_000,
    total: 300_000,
    date: `${day(-5)}T08:00:00Z`,
  },
];

/** How often each can be used. */
const LIMIT = 1000;

/** The conditions as formatted text. */
function explain({ condition, cap, tillCode }: Voucher, language: Language): string {
  const points = {
    vi: [
      condition.vi,
      cap && `Giảm tối đa ${cap.toLocaleString("en-US")}đ`,
      tillCode ? "Dùng online hoặc tại quầy thu ngân" : "Dùng cho đơn hàng online",
      "Mỗi đơn hàng dùng một phiếu",
    ],
    en: [
      condition.en,
      cap && `${cap.toLocaleString("en-US")}đ off at most`,
      tillCode ? "Online or at the till" : "For online orders",
      "One voucher for each order",
    ],
  }[language];
  return `<ul>${points.map(point => (point ? `<li>${point}</li>` : "")).join("")}</ul>`;
}

export function describeVoucher(voucher: Voucher, language: Language, isSaved: boolean) {
  const title = voucher.title[language];
  const condition = voucher.condition[language];
  const [from, to] = voucher.days ?? [-7, 30];
  return {
    id: voucher.id,
    name: title,
    startDate: `${day(from)} 00:00:00`,
    endDate: `${day(to)} 23:59:59`,
    createdAt: `${day(-10)} 08:00:00`,
    updatedAt: `${day(-10)} 08:00:00`,
    sort: voucher.id,
    thumbnail: pictureOf(voucher),
    title,
    titleSort: title,
    description: condition,
    descriptionSort: condition,
    conditionVoucher: explain(voucher, language),
    conditionPmh: condition,
    limitVoucher: LIMIT,
    limitPmh: LIMIT,
    maxVoucher: 1,
    discount: voucher.discount,
    percent: voucher.percent,
    capPercent: voucher.cap ? 1 : 0,
    capValue: voucher.cap ?? 0,
    type: voucher.type,
    total: voucher.total,
    status: 1,
    statusCode: 1,
    creator: 1,
    updator: 1,
    store: 0,
    used: voucher.isUsedUp ? LIMIT : 0,
    saved: isSaved ? 1 : 0,
    out_of_publish: 0,
    code: voucher.code,
    brands: voucher.brand ?? "Zu!",
    vll_code: voucher.tillCode ?? null,
    vllCode: voucher.tillCode ?? "",
    status_vll_code: 0,
    o2o: voucher.tillCode ? 1 : 0,
    deliveryList: voucher.deliveries ? JSON.stringify(voucher.deliveries) : null,
    disabled: 0,
    display: 1,
  };
}
