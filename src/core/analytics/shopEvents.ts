/*
 * Offers the methods of shopEventsKit under the same names and parameters, but loads that module
 * only when one is called. Callers get nothing to await, so an event goes out some time after the
 * call.
 */
import type { shopEventsKit } from "./shopEventsKit";

type Kit = typeof shopEventsKit;
/**
 * Derived from the kit, so a method added or changed there must be matched here to compile.
 */
type ShopEvents = { [Name in keyof Kit]: (...values: Parameters<Kit[Name]>) => void };

/** The events of the shop's pages. What they tell is loaded with the first one: the app's first page needs none. */
export const shopEvents: ShopEvents = {
  logOrderOnlineViewItem: later("logOrderOnlineViewItem"),
  logOrderOnlineAddToCart: later("logOrderOnlineAddToCart"),
  logOrderOnlineRemoveFromCart: later("logOrderOnlineRemoveFromCart"),
  moEngageEventAddToWishList: later("moEngageEventAddToWishList"),
  logEventOpenProductStall: later("logEventOpenProductStall"),
  logEventAddToCartStall: later("logEventAddToCartStall"),
  logOrderOnlineViewCategory: later("logOrderOnlineViewCategory"),
  logSearchEcommerce: later("logSearchEcommerce"),
  logOrderOnlineBeginCheckout: later("logOrderOnlineBeginCheckout"),
  firebaseLogPaymentInfo: later("firebaseLogPaymentInfo"),
  logOnCheckout: later("logOnCheckout"),
  logOrderOnlineEcommercePurchase: later("logOrderOnlineEcommercePurchase"),
};

function later<Name extends keyof Kit>(name: Name): (...values: Parameters<Kit[Name]>) => void {
  // The promise is hidden by the declared void result. Later calls import again but get the module
  // already loaded.
  return async (...values) => {
    const kit: ShopEvents = (await import("./shopEventsKit")).shopEventsKit;
    kit[name](...values);
  };
}
