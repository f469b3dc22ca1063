import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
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
  void refreshPrices();
  void navigator.push(CHECKOUT);
}

/** A flash sale may have ended since the cart came. */
async function refreshPrices(): Promise<void> {
  const cart = read(ECMProvider);
  const prices = new Map(cart.cartProducts.map(({ id, price }) => [id, price]));
  await cart.viewCartOnlineBaseStore();
  const isDearer = cart.cartProducts.some(({ id, price }) => price > (prices.get(id) ?? price));
  if (isDearer) AppSnackBar.showFlushbar(text("e_flash_sale_checkout_warning_desc"));
}
