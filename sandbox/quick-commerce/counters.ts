/*
 * Defines the counters of the fast delivery as stalls. Each carries its own test of what it sells,
 * which quickCommerceRoutes runs over a store's products.
 */
import { colourSets } from "../pictures/vendorBrands";
import type { Product } from "../product/products";
import type { Stall } from "../stall/stalls";

/**
 * Builds such a test from category numbers: onShelves(21, 22) accepts a product of category 21 and
 * refuses one of 23.
 */
const onShelves =
  (...shelves: number[]) =>
  ({ category }: Product) =>
    shelves.includes(category);

/** The counters of the fast delivery. */
export const counters: Stall[] = [
  {
    id: 1,
    name: { vi: "Bữa tối trong 1 giờ", en: "Dinner within the hour" },
    description: { vi: "Thịt cá tươi, rau củ sạch", en: "Fresh meat, fish and vegetables" },
    banners: ["seafood"],
    colours: colourSets[6],
    sells: onShelves(12, 13, 14),
  },
  {
    id: 2,
    name: { vi: "Giải khát tức thì", en: "Drinks right away" },
    description: { vi: "Nước lạnh, trà, cà phê", en: "Cold drinks, tea and coffee" },
    banners: ["drinks"],
    colours: colourSets[5],
    sells: onShelves(21, 22),
  },
];
