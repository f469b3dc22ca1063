/*
 * Holds the lists of pictures that `homeRoutes` serves, each under the number that a request sends
 * as its type. A number without a list gives undefined, which that route turns into an error. Most
 * lists are written out by hand, while the makers' logos are derived from the stalls when the
 * module loads, so a new stall shows up by itself.
 */
import type { Language } from "../core/Devices";
import { stalls } from "../stall/stalls";

/**
 * Titles are kept in both languages, and the route picks one for each request.
 */
interface Highlight {
  title: Record<Language, string>;
  /** What its button says. */
  call?: Record<Language, string>;
  /**
   * Given with its folder, unlike the pictures of the banners and shortcuts: "highlight/fresh"
   * becomes "/pictures/highlight/fresh".
   */
  picture: string;
  action: string;
  /**
   * Text even where it is a number, and understood together with `action`.
   */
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
  // The stall's first banner names the logo, so a stall needs at least one. Without a `call` the
  // button's text goes out empty. Stall 1 gets the value "1".
  return { title: name, picture: `brand/${banners[0]}`, action: "linktostalldetail", value: `${id}` };
});

const openCategory = "linktoquickecomcate";
const openCounter = "linktoquickecomstall";

/**
 * Shortens the entries that have neither a `call` nor an `extra`; the route fills these in as ""
 * and "0".
 */
const fast = (vi: string, en: string, picture: string, action: string, value: string): Highlight => {
  return { title: { vi, en }, picture, action, value };
};

/** The banners on top of the fast delivery. */
const fastBanners = [
  fast("Tươi ngon mỗi ngày", "Fresh every day", "landing/fresh", openCategory, "12"),
  fast("Giải nhiệt mùa hè", "Cool summer drinks", "landing/drinks", openCounter, "2"),
];

const fastCollections = [
  fast("Bữa sáng đủ chất", "A good breakfast", "highlight/breakfast", openCategory, "21"),
  fast("Hải sản cuối tuần", "Weekend seafood", "highlight/seafood", openCounter, "1"),
  fast("Mì ngon nấu nhanh", "Ready in minutes", "highlight/noodles", openCategory, "32"),
];

const fastPromotions = [
  fast("Giá thành viên", "Member prices", "campaign/member-price", openCategory, "33"),
  fast("Bé khỏe, mẹ vui", "Happy baby, happy mum", "campaign/baby", openCategory, "62"),
];

/** What the shop points out this week, by the type that a request names. */
export const highlights: Record<number, Highlight[] | undefined> = {
  0: tiles,
  1: brands,
  2: fastBanners,
  3: fastCollections,
  4: fastPromotions,
};
