import type { Language } from "../core/Devices";
import { type Colours, colourSets } from "../pictures/vendorBrands";

/** A themed sales page, which the home page shows at its top with its products, or in a list further below. */
export interface Campaign {
  id: number;
  isSticky: boolean;
  name: Record<Language, string>;
  banner: string;
  colours: Colours;
  /** The departments that take part. */
  departments: number[];
  /** Where the home page leads, if not to the campaign's own page. */
  leadsTo?: "categories" | { stall: number };
  /** Whether only a link leads to it. */
  isHidden?: boolean;
}

export const campaigns: Campaign[] = [
  {
    id: 21,
    isSticky: true,
    name: { vi: "Tươi ngon mỗi ngày", en: "Fresh every day" },
    banner: "fresh",
    colours: colourSets[3],
    departments: [1],
  },
  {
    id: 22,
    isSticky: true,
    name: { vi: "Nhà sạch, nhà mát", en: "A clean, cool home" },
    banner: "cleaning",
    colours: colourSets[6],
    departments: [5],
  },
  {
    id: 23,
    isSticky: true,
    name: { vi: "Ăn liền, ngon liền", en: "Ready in minutes" },
    banner: "noodles",
    colours: colourSets[11],
    departments: [3],
    leadsTo: "categories",
  },
  {
    id: 31,
    isSticky: false,
    name: { vi: "Bữa sáng đủ chất", en: "A good breakfast" },
    banner: "breakfast",
    colours: colourSets[1],
    departments: [2, 4],
  },
  {
    id: 32,
    isSticky: false,
    name: { vi: "Đẹp từ chăm sóc", en: "Care that shows" },
    banner: "beauty",
    colours: colourSets[9],
    departments: [6],
  },
  {
    id: 33,
    isSticky: false,
    name: { vi: "Bé khỏe, mẹ vui", en: "Happy baby, happy mum" },
    banner: "baby",
    colours: colourSets[10],
    departments: [6],
    leadsTo: { stall: 3 },
  },
  {
    id: 34,
    isSticky: false,
    name: { vi: "Tết sum vầy", en: "Together for Tết" },
    banner: "tet",
    colours: colourSets[0],
    departments: [4, 8],
    isHidden: true,
  },
];
