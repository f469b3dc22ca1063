import { read } from "~/core/read";
import { ECMTrackingOrderProvider } from "~/provider/order/ECMTrackingOrderProvider";
import { navigator } from "~/ui/navigator/Navigator";
import { CHECKOUT } from "~/views/cart/startCheckout";
import type { Pages } from "~/views/pages";

/**
 * Shows that an order stands, in the place of the checkout: nobody comes back to a finished one. Where the shopper has
 * left it meanwhile, over all other pages.
 */
export function showPlacedOrder(argument: Pages["/ecm-register-suceess-view"]): void {
  leaveCheckout();
  void read(ECMTrackingOrderProvider).loadTracking(argument.order);
  if (navigator.pageName === CHECKOUT) void navigator.replace("/ecm-register-suceess-view", argument);
  else void navigator.push("/ecm-register-suceess-view", argument);
}

/** Shows over the checkout that an order wasn't paid. Some services report it twice. */
export function showUnpaidOrder(argument: Pages["/ecm-register-error-view"] = {}): void {
  if (navigator.pageName === "/ecm-register-error-view") return;
  leaveCheckout();
  void navigator.push("/ecm-register-error-view", argument);
}

/** Closes what lies over the checkout, where it is still open. */
function leaveCheckout(): void {
  if (isCheckoutOpen()) navigator.popUntil(CHECKOUT);
}

/** An order can also be paid from its own page. */
export const isCheckoutOpen = () => navigator.stack.some(({ name }) => name === CHECKOUT);
