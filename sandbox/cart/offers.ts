import { type Product, products } from "../product/products";
import { type Line, priceOf } from "./Cart";

interface Level {
  id: number;
  /** What the rest of the cart must cost. */
  price: number;
  /** How many of its products may be bought. */
  limit: number;
  products: number[];
}

/** The offers for who buys enough else. */
export const levels: Level[] = [
  { id: 1, price: 200_000, limit: 1, products: [3305, 5201, 4101] },
  { id: 2, price: 500_000, limit: 3, products: [3305, 5201, 4101, 6103, 5302, 2202] },
];

/** Beer and wine don't count towards them. */
export const isExcepted = ({ category }: Product) => category === 23;

/** What a cart has that counts towards them. */
export const priceForOffers = (lines: Line[]) => priceOf(lines.filter(({ product }) => !isExcepted(product)));

export const levelFor = (price: number) => levels.findLast(level => price >= level.price);

/** What they cost in the place of their price. */
export const offerPrice = (price: number) => Math.round((price * 0.6) / 500) * 500;

export const offersOf = (level: Level) =>
  level.products.flatMap(id => products.find(product => product.id === id) ?? []);
