/*
 * Defines the stalls, what they promise and the fixed banners, as data that the stall routes read.
 * A stall holds no products: its `sells` test picks them from a store's range on each request, so
 * the same stall can be full in one store and missing in another.
 */
import type { Language } from "../core/Devices";
import { type Colours, colourSets } from "../pictures/vendorBrands";
import type { Product } from "../product/products";

type Texts = Record<Language, string>;

/** A maker's shop within the shop, or a counter of the fast delivery. */
export interface Stall {
  /**
   * Must be unique, as requests find a stall by it. It also serves as the sort number, as the base
   * of the banner ids and as the target in `fixedBanners`, so renumbering a stall means changing
   * the banners too.
   */
  id: number;
  name: Texts;
  description: Texts;
  /** What `/pictures/landing/` draws. */
  banners: string[];
  /**
   * Taken from `colourSets` by position, so reordering that list recolours the stalls.
   */
  colours: Colours;
  /**
   * Handed straight to `filter` over a store's products. For `madeBy("co-lanh", 21, 62)` a picture
   * name ending in "-co-lanh" passes in category 21 or 62, and fails in 22.
   */
  sells: (product: Product) => boolean;
  /** What it promises, each with a sign. */
  services?: (keyof typeof promises)[];
  /** How its tabs look: 1 a picture over the name, 3 the picture, 0 as everywhere in the app. */
  tabs?: number;
}

/**
 * The keys are the values that `services` accepts, so a misspelt promise doesn't compile. `icon`
 * is a name that `describeStall` puts behind `/pictures/circle/`.
 */
export const promises = {
  genuine: { icon: "member", name: { vi: "Chính hãng", en: "Genuine" } },
  fast: { icon: "delivery", name: { vi: "Giao trong 1 giờ", en: "Within 1 hour" } },
  gift: { icon: "gift", name: { vi: "Quà tặng kèm", en: "Free gifts" } },
  fresh: { icon: "fresh", name: { vi: "Tươi từ nông trại", en: "Farm fresh" } },
};

/** What a maker has on these shelves. */
const madeBy =
  (maker: string, ...shelves: number[]) =>
  ({ picture, category }: Product) =>
    picture.endsWith(`-${maker}`) && shelves.includes(category);

/**
 * The list order is the order of the answer, since filtering keeps it, and `sort` repeats the id.
 * Keep the two in step when adding a stall. Two stalls may share a shelf, as 5 and 7 do with 41,
 * because the maker tells their products apart. `madeBy` runs while this list is built, so it has
 * to be defined above it.
 */
export const stalls: Stall[] = [
  {
    id: 1,
    name: { vi: "Cỏ Lành", en: "Cỏ Lành" },
    description: { vi: "Sữa tươi từ nông trại Lâm Đồng", en: "Fresh milk from farms in Lâm Đồng" },
    banners: ["co-lanh", "breakfast"],
    colours: colourSets[5],
    sells: madeBy("co-lanh", 21, 62),
    services: ["genuine", "fresh", "fast"],
  },
  {
    id: 2,
    name: { vi: "Bếp Mây", en: "Bếp Mây" },
    description: { vi: "Gia vị và món ăn liền cho bếp Việt", en: "Seasonings and quick meals" },
    banners: ["bep-may", "noodles"],
    colours: colourSets[3],
    sells: madeBy("bep-may", 32, 33, 43),
    services: ["genuine", "gift"],
    tabs: 1,
  },
  {
    id: 3,
    name: { vi: "Mây Hồng", en: "Mây Hồng" },
    description: { vi: "Khăn giấy mềm, an toàn cho bé", en: "Soft tissues, safe for babies" },
    banners: ["may-hong"],
    colours: colourSets[9],
    sells: madeBy("may-hong", 52, 53, 62),
    tabs: 3,
  },
  {
    id: 4,
    name: { vi: "Sông Trăng", en: "Sông Trăng" },
    description: { vi: "Cà phê và trà từ cao nguyên", en: "Coffee and tea from the highlands" },
    banners: ["song-trang"],
    colours: colourSets[0],
    sells: madeBy("song-trang", 22, 23),
    services: ["genuine", "fast"],
  },
  {
    id: 5,
    name: { vi: "Nhà Sóc", en: "Nhà Sóc" },
    description: { vi: "Hạt, kẹo và bánh ăn vặt", en: "Nuts, sweets and biscuits" },
    banners: ["nha-soc"],
    colours: colourSets[13],
    sells: madeBy("nha-soc", 41),
  },
  {
    id: 6,
    name: { vi: "Lumisoa", en: "Lumisoa" },
    description: { vi: "Chăm sóc răng miệng và cơ thể", en: "Care for teeth and body" },
    banners: ["lumisoa"],
    colours: colourSets[4],
    sells: madeBy("lumisoa", 61),
    services: ["genuine", "gift"],
  },
  {
    id: 7,
    name: { vi: "Ối Giòn", en: "Ối Giòn" },
    description: { vi: "Bánh giòn và đồ đông lạnh", en: "Crisps and frozen food" },
    banners: ["oi-gion"],
    colours: colourSets[7],
    sells: madeBy("oi-gion", 41, 43),
    tabs: 0,
  },
  {
    id: 8,
    name: { vi: "Tekomua", en: "Tekomua" },
    description: { vi: "Đồ điện dùng bền", en: "Appliances that last" },
    banners: ["tekomua"],
    colours: colourSets[11],
    sells: madeBy("tekomua", 72, 81),
    services: ["genuine"],
  },
];

/** The banners above all stalls: what they show, and the stall or, without one, the flash sale that they open. */
export const fixedBanners: { picture: string; name: Texts; stall?: number; scheme?: number }[] = [
  { picture: "baby", name: { vi: "Bé khỏe, mẹ vui", en: "Happy baby, happy mum" }, stall: 1, scheme: 62 },
  { picture: "flash-sale", name: { vi: "Giờ vàng giá sốc", en: "Flash sale prices" } },
  { picture: "noodles", name: { vi: "Ăn liền, ngon liền", en: "Ready in minutes" }, stall: 2 },
];
