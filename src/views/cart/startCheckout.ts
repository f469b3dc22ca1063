import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { navigator } from "~/ui/navigator/Navigator";
import { openSignIn } from "~/ui/openSignIn";

export const CHECKOUT = "/ecm-one-page-checkout-view";

/** Leads from the cart to the checkout, a guest by way of the sign-in. */
export function startCheckout(): void {
  const cart = read(ECMProvider);
  appAnalytics.logOrderOnlineBeginCheckout(cart.cartProducts, cart.getCartItems(), cart.getTotalPrice());
  openCheckout();
}

/** Goes back to the checkout where it lies below. */
export function openCheckout(): void {
  if (navigator.stack.some(({ name }) => name === CHECKOUT)) navigator.popUntil(CHECKOUT);
  else if (GlobalConfig.isLogin) goOn();
  else openSignIn(goOn);
}

function goOn(): void {
  appAnalytics.logOrderOnlinePhase2("address_page");
  void read(ECMProvider).viewCartOnlineBaseStore();
  void navigator.push(CHECKOUT);
}
