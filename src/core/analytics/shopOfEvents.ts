import type { ECMProduct } from "~/model/product/ECMProduct";

interface Shop {
  /** The categories of the current store, loaded first where they aren't yet. */
  categories(): Promise<readonly { referenceId: number; name: string }[]>;
  cart(): { lines: readonly ECMProduct[]; total: number };
  /** What a tile or a page shows of a product doesn't know how many of it are in the cart. */
  countInCart(product: ECMProduct): number;
}

/** What events tell of the shop besides their product. Its holders stand in higher rooms, and lend it to the events. */
export const shopOfEvents: Shop = {
  categories: async () => [],
  cart: () => ({ lines: [], total: 0 }),
  countInCart: () => 0,
};
