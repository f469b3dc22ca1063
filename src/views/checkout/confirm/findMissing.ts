import { read } from "~/core/read";
import { AddressProvider } from "~/provider/address/AddressProvider";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { DistanceFeeProvider } from "~/provider/checkout/DistanceFeeProvider";
import { ECMBankProvider } from "~/provider/checkout/ECMBankProvider";
import { ECMRegisterData } from "~/provider/checkout/ECMRegisterData";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { LEAST, OrderPrices } from "~/provider/checkout/OrderPrices";
import { ListStore } from "~/provider/store/ListStore";

/** What the shopper has yet to fill in: the key of its name, and the part of the page where that is done. */
export interface Missing {
  key: string;
  place: "checkout-delivery" | "checkout-times" | "checkout-buyer" | "checkout-payment";
}

/** What an order still needs, from the top of the page. */
export function findMissing(): Missing[] {
  const { firstName, lastName, dayIndex, slot } = read(ECMRegisterData);
  const { selectedDeliveryProvider: delivery, isInstantDelivery } = read(ECMTimeProvider);
  const paymentKey = findMissingPayment();
  const needsTime = delivery && !isInstantDelivery;
  const missing: (Missing | false | undefined)[] = [
    !firstName.value && { key: "popup_miss_info", place: "checkout-buyer" },
    !read(AddressProvider).currentAddress && { key: "popup_miss_address", place: "checkout-buyer" },
    paymentKey !== undefined && { key: paymentKey, place: "checkout-payment" },
    !delivery && { key: "popup_miss_delivery", place: "checkout-delivery" },
    needsTime && dayIndex === undefined && { key: "popup_miss_day_delivery", place: "checkout-times" },
    needsTime && !slot && { key: "popup_miss_time_delivery", place: "checkout-times" },
  ];
  const found = missing.filter(one => one !== false && one !== undefined);
  // Who must come back to the form anyway can add the other name too.
  const hasHalfName = found.length > 0 && firstName.value && !lastName.value;
  return hasHalfName ? [{ key: "popup_miss_info", place: "checkout-buyer" }, ...found] : found;
}

/** The key of what the payment still needs. Where the points leave next to nothing, there is nothing to choose. */
function findMissingPayment(): string | undefined {
  const bank = read(ECMBankProvider);
  if (read(OrderPrices).isTooLittleLeft) return undefined;
  if (!bank.isOffered(bank.paymentType)) return "e_order_payment_choose";
  return bank.paymentType === "vnpay" && !bank.currentBankSelected ? "opc_vnpay_note" : undefined;
}

/** The key of why a complete order can't be placed. */
export function findObstacle(): string | undefined {
  const cart = read(ECMProvider);
  if (!read(ListStore).enableOrderOnline()) return "e_title_store_off_order_online";
  if (cart.cartProducts.length === 0) return "e_your_cart_empty";
  if (cart.viewStatus === "error") return "some_thing_wrong";
  if (isTooLittleToPay()) return "order_equal_than_1000";
  return findObstacleOnTheWay();
}

/** At the door less can be paid than elsewhere, but not after a voucher alone. */
function isTooLittleToPay(): boolean {
  const { total, isTooLittleLeft } = read(OrderPrices);
  if (isTooLittleLeft) return read(ECMBankProvider).paymentType !== "cod";
  return total < LEAST && read(ECMProvider).vouchers.length > 0;
}

/** For a pick-up and within the hour it is enough to know how far the address is. Otherwise the store must go there. */
function findObstacleOnTheWay(): string | undefined {
  const { status, answer, distance } = read(DistanceFeeProvider);
  const { isPickupAtStore, isInstantDelivery, canChooseInstantDelivery } = read(ECMTimeProvider);
  if (status === "error") return "some_thing_wrong";
  const isInReach = isPickupAtStore || isInstantDelivery || answer?.isInReach;
  if (!isInReach || !Number.isFinite(distance)) return "warning_exceed_distance";
  return isInstantDelivery && !canChooseInstantDelivery ? "max_distance_hour_delivery_not_valid" : undefined;
}
