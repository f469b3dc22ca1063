import { currentStore } from "~/core/currentStore";
import { read } from "~/core/read";
import { roundDouble } from "~/core/utility";
import { DistanceFeeProvider } from "~/provider/checkout/DistanceFeeProvider";
import { priceForDelivery } from "~/provider/checkout/priceForDelivery";

/** What a free delivery takes: to be near the store, and to buy enough. The same for the shopper's eye and the fee. */
export function conditionsOf() {
  const { freeShipDistance, freeShipTotalAmount } = currentStore.getCurrentStore();
  const distance = read(DistanceFeeProvider).distance ?? Number.POSITIVE_INFINITY;
  return {
    freeShipDistance,
    freeShipTotalAmount,
    isNear: roundDouble(distance / 1000) <= freeShipDistance,
    isEnough: priceForDelivery() >= freeShipTotalAmount,
  };
}
