import { makeAutoObservable } from "mobx";
import { read } from "~/core/read";
import { remoteSwitches } from "~/core/remoteSwitches";
import { DeliveryType } from "~/model/checkout/BookingTimes";
import { ECMProvider } from "../cart/ECMProvider";
import { DistanceFeeProvider } from "./DistanceFeeProvider";
import { ECMTimeProvider } from "./ECMTimeProvider";
import { PointPayment } from "./PointPayment";

/** Less can't be paid but at the door. */
export const LEAST = 1000;

/** What the order costs. All amounts are in dong. */
export class OrderPrices {
  constructor() {
    makeAutoObservable(this);
  }

  /** The products without what vouchers take off them. */
  get discountedProducts(): number {
    return Math.max(0, read(ECMProvider).productsTotal - this.voucherDiscount);
  }

  get voucherDiscount(): number {
    const { vouchers, cartResponse } = read(ECMProvider);
    return vouchers.length > 0 ? cartResponse.voucherDiscountTotal : 0;
  }

  /** For the way to the shopper. Nothing while it isn't known. */
  get deliveryFee(): number | undefined {
    const time = read(ECMTimeProvider);
    switch (time.selectedDeliveryProvider?.type) {
      case DeliveryType.instant:
        return this.wayFee === undefined ? undefined : time.instantServiceFee + this.wayFee;
      case DeliveryType.partner:
        return time.selectedDeliveryProvider.fee;
      case DeliveryType.pickUp:
        return 0;
      default:
        return read(DistanceFeeProvider).fee;
    }
  }

  /** The same without the part for being there within the hour, which no voucher takes anything off. */
  get wayFee(): number | undefined {
    const { isInstantDelivery, instantDistanceFee } = read(ECMTimeProvider);
    return isInstantDelivery ? instantDistanceFee : this.deliveryFee;
  }

  get deliveryDiscount(): number {
    const voucher = read(ECMProvider).vouchers.find(({ vouchersType }) => vouchersType === "Delivery");
    return Math.min(this.wayFee ?? 0, voucher?.discount ?? 0);
  }

  /** Whether the delivery is paid with the order, which takes that one is chosen. */
  get hasDeliveryFee(): boolean {
    return remoteSwitches.checkTransferFee && read(ECMTimeProvider).selectedDeliveryProvider !== undefined;
  }

  get withoutPoints(): number {
    const fee = this.hasDeliveryFee ? (this.deliveryFee ?? 0) - this.deliveryDiscount : 0;
    return this.discountedProducts + fee;
  }

  /** What is left to pay. */
  get total(): number {
    return Math.max(0, this.withoutPoints - read(PointPayment).points);
  }

  /** Whether the points leave less than a payment service takes. */
  get isTooLittleLeft(): boolean {
    return read(PointPayment).points > 0 && this.total < LEAST;
  }
}
