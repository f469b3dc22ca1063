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

/** What the shop points out this week, by the type that a request names. */
export const highlights: Record<number, Highlight[] | undefined> = { 0: tiles, 1: brands };
