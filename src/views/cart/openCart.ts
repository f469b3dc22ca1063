import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { ProductType } from "~/model/product/ECMProduct";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { navigator } from "~/ui/navigator/Navigator";

/**
 * Opens the cart. Its vouchers may have changed meanwhile, and a flash sale may be over: then the back end's cart is
 * looked at again.
 */
export function openCart(): void {
  const cart = read(ECMProvider);
  const isOnSale = cart.cartProducts.some(({ type }) => type === ProductType.flashSale);
  if (isOnSale || cart.vouchers.length > 0) void cart.viewCartOnlineBaseStore();
  void navigator.push("/cart");
}

type Tap = ["003", "click_icon_shopping_cart"] | ["006", "go_to_cart"];

/** Tells of a tap that leads to the cart, on which screen, and opens it. */
export function tapCart(source: string, [code, name]: Tap): void {
  const cart = read(ECMProvider);
  appAnalytics.logOrderOnlinePhase2("shopping_cart_page");
  appAnalytics.logCheckOutFlow2();
  appAnalytics.logNewEventSystem<"003" | "006">(code, name, source, {
    cart_item_quantity: cart.getCartItems(),
    cart_amount: cart.getTotalPrice(),
    cart_item: cart.cartProducts.map(({ barcode, count, name, price }) => {
      return { barcode, quantity: count, name, price };
    }),
  });
  openCart();
}
