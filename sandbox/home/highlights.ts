import type { Language } from "../core/Devices";
import { stalls } from "../stall/stalls";

interface Highlight {
  title: Record<Language, string>;
  /** What its button says. */
  call?: Record<Language, string>;
  picture: string;
  action: string;
  value: string;
  extra?: string;
}

/** The tiles of the home page. */
const tiles: Highlight[] = [
  {
    title: { vi: "Tươi ngon mỗi ngày", en: "Fresh every day" },
    call: { vi: "Đi chợ ngay", en: "Shop now" },
    picture: "highlight/fresh",
    action: "linktocampaign",
    value: "21",
    extra: "12",
  },
  {
    title: { vi: "Giờ vàng giá sốc", en: "Flash sale prices" },
    call: { vi: "Săn ngay", en: "Grab it" },
    picture: "highlight/flash-sale",
    action: "linktoflashsaledetail",
    value: "41",
  },
  {
    title: { vi: "Giải nhiệt mùa hè", en: "Cool summer drinks" },
    call: { vi: "Xem ngay", en: "See more" },
    picture: "highlight/drinks",
    action: "linktoecmcategory",
    value: "22",
  },
  {
    title: { vi: "Bếp mới, món ngon", en: "New kitchen, good food" },
    call: { vi: "Khám phá", en: "Discover" },
    picture: "highlight/kitchen",
    action: "linktoecmcategory",
    value: "71",
  },
];

/** The makers whose logos stand above their stalls. */
const brands = stalls.map(({ id, name, banners }): Highlight => {
  return { title: name, picture: `brand/${banners[0]}`, action: "linktostalldetail", value: `${id}` };
});

/** The banners on top of the fast delivery. */
const fastBanners: Highlight[] = [
  {
    title: { vi: "Tươi ngon mỗi ngày", en: "Fresh every day" },
    picture: "landing/fresh",
    action: "linktoquickecomcate",
    value: "12",
  },
  {
    title: { vi: "Giải nhiệt mùa hè", en: "Cool summer drinks" },
    picture: "landing/drinks",
    action: "linktoquickecomstall",
    value: "2",
  },
];

/** The collections of the fast delivery. */
const fastCollections: Highlight[] = [
  {
    title: { vi: "Bữa sáng đủ chất", en: "A good breakfast" },
    picture: "highlight/breakfast",
    action: "linktoquickecomcate",
    value: "21",
  },
  {
    title: { vi: "Hải sản tươi", en: "Fresh seafood" },
    picture: "highlight/seafood",
    action: "linktoquickecomstall",
    value: "1",
  },
  {
    title: { vi: "Mì ngon nấu nhanh", en: "Quick noodles" },
    picture: "highlight/noodles",
    action: "linktoquickecomcate",
    value: "32",
  },
];

/** The promotions of the fast delivery. */
const fastPromotions: Highlight[] = [
  {
    title: { vi: "Giá thành viên", en: "Member prices" },
    picture: "campaign/member-price",
    action: "linktoquickecomcate",
    value: "33",
  },
  {
    title: { vi: "Bé khỏe, mẹ vui", en: "Happy baby, happy mum" },
    picture: "campaign/baby",
    action: "linktoquickecomcate",
    value: "62",
  },
];

/** What the shop points out this week, by the type that a request names. */
export const highlights: Record<number, Highlight[] | undefined> = {
  0: tiles,
  1: brands,
  2: fastBanners,
  3: fastCollections,
  4: fastPromotions,
};
