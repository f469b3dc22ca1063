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
];
