import { useState } from "react";
import { read } from "~/core/read";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { ECMProvider } from "~/provider/cart/ECMProvider";

interface Quantity {
  countInCart: number;
  quantity: number;
  /** Without a number it is what the cart has again. */
  choose: (quantity?: number) => void;
}

/**
 * How many of a product there are to be in the cart. What the shopper chooses counts only for the variant that it was
 * chosen for, and for the cart as it was: that may get more of it meanwhile.
 */
export function useQuantity(product: ECMProduct): Quantity {
  const countInCart = read(ECMProvider).availableInShoppingList(product);
  const inCart = `${product.id}/${countInCart}`;
  const [chosen, setChosen] = useState<{ over: string; quantity?: number }>({ over: inCart });
  return {
    countInCart,
    quantity: (chosen.over === inCart ? chosen.quantity : undefined) ?? (countInCart || 1),
    choose: quantity => setChosen({ over: inCart, quantity }),
  };
}
