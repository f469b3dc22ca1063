import { navigator } from "~/ui/navigator/Navigator";
import type { Argument, PageName, Pages } from "~/views/pages";

const CHECKOUT = "/ecm-one-page-checkout-view";

/** Shows that an order stands. Nobody comes back to a finished checkout. */
export function showPlacedOrder(argument: Pages["/ecm-register-suceess-view"]): void {
  replaceCheckout("/ecm-register-suceess-view", argument);
}

/** Opens a page in the place of the checkout; over all others, where the shopper has left that meanwhile. */
export function replaceCheckout<N extends PageName>(name: N, ...argument: Argument<N>): void {
  leaveCheckout();
  if (navigator.pageName === CHECKOUT) void navigator.replace(name, ...argument);
  else void navigator.push(name, ...argument);
}

/** Shows over the checkout that an order wasn't paid. Some services report it twice. */
export function showUnpaidOrder(): void {
  if (navigator.pageName === "/ecm-register-error-view") return;
  leaveCheckout();
  void navigator.push("/ecm-register-error-view", {});
}

/** Closes what lies over the checkout, where it is still open. */
function leaveCheckout(): void {
  if (navigator.stack.some(({ name }) => name === CHECKOUT)) navigator.popUntil(CHECKOUT);
}
