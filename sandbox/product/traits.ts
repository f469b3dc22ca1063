import type { Language } from "../core/Devices";
import type { Product } from "./products";

/** What sets some products apart: the shop has each kind that the app tells apart. */

const BEER_AND_WINE = 23;
const FRESH = 20;
const BAKERY = 42;

/** Only who is over 18 may buy it. */
export const isForAdults = ({ category }: Product) => category === BEER_AND_WINE;

/** Fresh food, and what sells best, can come within the hour. */
export const comesWithinTheHour = ({ id, category }: Product) =>
  category < FRESH || id % 4 === 0 || category === BAKERY;

/** What is still warm comes in no other way. */
export const mustComeWithinTheHour = ({ category }: Product) => category === BAKERY;

/** What a member with a card pays, where that is less. */
export function memberPriceOf({ id, price }: Product): number | undefined {
  return id % 9 === 4 ? Math.round((price * 0.9) / 500) * 500 : undefined;
}

/** What one costs when a member takes several. */
export function tiersOf(product: Product): { qty: number; price: number }[] {
  const memberPrice = memberPriceOf(product);
  if (!memberPrice) return [];
  return [3, 6].map(qty => ({ qty, price: Math.round((memberPrice * (1 - qty / 100)) / 100) * 100 }));
}

/** How many are left; all others are there in plenty. */
export const stocks: Record<number, number> = { 1402: 0, 1302: 3, 7202: 2 };

/** Of these a shopper may buy so many a week. */
export const weeklyLimits: Record<number, number> = { 6202: 2 };

/** Whoever puts them into the cart must agree to this first. */
export const messages: Record<number, Record<Language, string>> = {
  7203: {
    vi: "<p>Sản phẩm <b>dễ vỡ</b>: chỉ giao trong nội thành.</p>",
    en: "<p>This product is <b>fragile</b>: it is delivered within the city only.</p>",
  },
};

/** They have no price yet. */
export const priceless = [7103];

export const sponsored = [2103, 3201];

interface Gifts {
  title: Record<Language, string>;
  /** How many a member may take. */
  most: number;
  gifts: { product: number; price: number }[];
}

export const gifts: Record<number, Gifts> = {
  6101: {
    title: { vi: "Mua 1 tặng 1 khăn ướt", en: "Buy one, get wet wipes for free" },
    most: 1,
    gifts: [{ product: 6203, price: 0 }],
  },
  3101: {
    title: { vi: "Chọn <b>2 quà</b> trong danh sách", en: "Choose <b>2 gifts</b> from the list" },
    most: 2,
    gifts: [
      { product: 3305, price: 0 },
      { product: 3304, price: 5000 },
      { product: 3303, price: 9000 },
    ],
  },
};

interface Family {
  attributes: {
    id: number;
    name: Record<Language, string>;
    options: Record<number, string | Record<Language, string>>;
  }[];
  /** The options of each product, one for each attribute. */
  products: Record<number, number[]>;
}

const SIZE = { vi: "Kích cỡ", en: "Size" };

/** Products of which the shopper chooses one by its options. */
export const families: Family[] = [
  {
    attributes: [{ id: 1, name: SIZE, options: { 11: "M", 12: "L", 13: "XL" } }],
    products: { 6201: [11], 6211: [12], 6212: [13] },
  },
  {
    attributes: [
      {
        id: 2,
        name: { vi: "Màu sắc", en: "Colour" },
        options: { 21: { vi: "Xanh dương", en: "Blue" }, 22: { vi: "Xanh lá", en: "Green" } },
      },
      { id: 3, name: SIZE, options: { 31: "60 x 120 cm", 32: "70 x 140 cm", 33: "90 x 180 cm" } },
    ],
    products: { 7301: [21, 31], 7311: [21, 32], 7312: [22, 32] },
  },
];

/** Whether a tap is enough to have it: nobody is asked anything, and there is nothing to choose. */
export function isPlain(product: Product): boolean {
  const special = [stocks, weeklyLimits, messages, gifts, ...families.map(({ products }) => products)];
  const isOnlySometimes = isForAdults(product) || mustComeWithinTheHour(product);
  return !isOnlySometimes && !special.some(ids => product.id in ids);
}
