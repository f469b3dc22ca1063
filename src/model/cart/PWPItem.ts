import type { JsonReader } from "~/core/JsonReader";
import { readECMProduct } from "../product/ECMProduct";

/** A level of the offers for who buys enough else. */
export type PWPItem = ReturnType<typeof readPWPItem>;
export const readPWPItem = (json: JsonReader) => ({
  id: json.int("id"),
  /** Whether it is the one that holds now. */
  isActive: json.int("active", 0) === 1,
  /** What the cart must cost to reach it, in dong. */
  priceCart: json.int("priceCart"),
  /** How many of its products may be bought. */
  limitTotal: json.int("limitTotal"),
  listproduct: json.list("listproduct", product => readECMProduct(product), []),
});

/** The level that holds. */
export const activeLevel = ({ pwpItems }: { pwpItems: PWPItem[] }) =>
  pwpItems.find(({ isActive }) => isActive);
