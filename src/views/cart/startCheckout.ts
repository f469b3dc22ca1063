import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { navigator } from "~/ui/navigator/Navigator";
import { openSignIn } from "~/ui/openSignIn";

/** Leads from the cart to the checkout, a guest by way of the sign-in. */
export function startCheckout(): void {
  const cart = read(ECMProvider);
  appAnalytics.logOrderOnlineBeginCheckout(cart.cartProducts, cart.getCartItems(), cart.getTotalPrice());
  if (GlobalConfig.isLogin) goOn();
  else openSignIn(goOn);
}

function goOn(): void {
  appAnalytics.logOrderOnlinePhase2("address_page");
  void read(ECMProvider).viewCartOnlineBaseStore();
  void navigator.push("/ecm-one-page-checkout-view");
}
