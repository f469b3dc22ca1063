/*
 * Hands the events functions instead of values, so that each looks up the categories and the cart
 * when it needs them.
 */
import { shopOfEvents } from "~/core/analytics/shopOfEvents";
import { read } from "~/core/read";
import { advertisingId } from "~/platform/advertisingId";
import { CategoryProvider } from "../product/CategoryProvider";
import { ECMProvider } from "./ECMProvider";

/** Gives the shop's events what they tell besides their product. */
export function prepareShopEvents(): void {
  // Only started here: nothing waits for it or uses its result.
  void advertisingId.read();
  // Without an answer there are simply no categories.
  shopOfEvents.categories = async () => (await read(CategoryProvider).categoryResponse.get()) ?? [];
  shopOfEvents.cart = () => {
    const cart = read(ECMProvider);
    return { lines: cart.cartProducts, total: cart.getTotalPrice() };
  };
  shopOfEvents.countInCart = product => read(ECMProvider).availableInShoppingList(product);
}
