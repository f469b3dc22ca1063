/*
 * Reports the steps of the checkout, the address pages and the cart. The methods with a step and a
 * label build a name such as `opc_1004_009` and an id such as `1004.009`, then hand both to
 * `sendLogOPC`, which sends them to both services. The others send fixed names, mostly to the
 * analytics service alone.
 */
import { analytics } from "~/platform/analytics";
import type {
  AddressFormSteps,
  AddressListSteps,
  BuyerSteps,
  CheckoutStep,
  ProductListSteps,
} from "./eventCodes";
import { logToBoth } from "./logToBoth";

/** From the cart to the order. */
export const checkoutEvents = {
  // A union of pairs ties each label to its step, so "005" with "Momo" doesn't compile.
  logOPC(...[step, label]: CheckoutStep): void {
    checkoutEvents.sendLogOPC(`opc_1004_${step}`, `1004.${step}`, label);
  },

  logOPCEditInformation<S extends keyof BuyerSteps>(step: S, label: BuyerSteps[S]): void {
    checkoutEvents.sendLogOPC(`opc_1105_${step}`, `1105.${step}`, label);
  },

  logOPListAddress<S extends keyof AddressListSteps>(step: S, label: AddressListSteps[S]): void {
    checkoutEvents.sendLogOPC(`opc_1106_${step}`, `1106.${step}`, label);
  },

  logOPEditAddress<S extends keyof AddressFormSteps>(step: S, label: AddressFormSteps[S]): void {
    checkoutEvents.sendLogOPC(`opc_1107_${step}`, `1107.${step}`, label);
  },

  logOPListProducts<S extends keyof ProductListSteps>(step: S, label: ProductListSteps[S]): void {
    checkoutEvents.sendLogOPC(`opc_1108_${step}`, `1108.${step}`, label);
  },

  // Sends nothing when both the id and the label are missing or empty; one of them is enough.
  sendLogOPC(eventName: string, eventId?: string, label?: string): void {
    if (eventId || label) logToBoth(eventName, { event_name: label, event_id: eventId });
  },

  logOrderOnlinePhase2(page: "address_page" | "shopping_cart_page"): void {
    analytics.logEvent("order_online_phase2", { page });
    logToBoth(`order_flow_${page}`);
  },

  logEventDistanceMatrix(eventName: "Distance_Fee" | "Add_New_Address"): void {
    analytics.logEvent(eventName);
  },

  logChangeStoreDeliveryFrom(): void {
    analytics.logEvent("Change_Store_click");
  },

  logCheckOutFlow2(): void {
    analytics.logEvent("IconCheckout_click");
  },

  /** The shopper calls to order. */
  logOrderOnline(): void {
    analytics.logEvent("oo_click_float_call");
  },
};
