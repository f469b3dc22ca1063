import type { Language } from "../core/Devices";
import { type Colours, colourSets } from "../pictures/vendorBrands";
import type { Product } from "../product/products";

/** A maker's shop within the shop, or a counter of the fast delivery. */
export interface Stall {
  id: number;
  name: Record<Language, string>;
  description: Record<Language, string>;
  banner: string;
  colours: Colours;
  sells: (product: Product) => boolean;
}

const madeBy =
  (maker: string) =>
  ({ picture }: Product) =>
    picture.endsWith(`-${maker}`);

export const stalls: Stall[] = [
  {
    id: 1,
    name: { vi: "Cỏ Lành", en: "Cỏ Lành" },
    description: { vi: "Sữa tươi từ nông trại Lâm Đồng", en: "Fresh milk from farms in Lâm Đồng" },
    banner: "breakfast",
    colours: colourSets[1],
    sells: madeBy("co-lanh"),
  },
  {
    id: 2,
    name: { vi: "Bếp Mây", en: "Bếp Mây" },
    description: { vi: "Gia vị và món ăn liền cho bếp Việt", en: "Seasonings and quick meals" },
    banner: "noodles",
    colours: colourSets[2],
    sells: madeBy("bep-may"),
  },
  {
    id: 3,
    name: { vi: "Mây Hồng", en: "Mây Hồng" },
    description: { vi: "Khăn giấy mềm, an toàn cho bé", en: "Soft tissues, safe for babies" },
    banner: "baby",
    colours: colourSets[10],
    sells: madeBy("may-hong"),
  },
];
