import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { navigator } from "~/ui/navigator/Navigator";

/** Opens the cart, and looks at the back end's: prices, vouchers and the member's other phones may have changed it. */
export function openCart(): void {
  void read(ECMProvider).viewCartOnlineBaseStore();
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
