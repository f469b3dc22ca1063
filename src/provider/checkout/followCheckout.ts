import { reaction } from "mobx";
import type { ApiResponse } from "~/core/ApiResponse";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { whenBack } from "~/core/whenBack";
import { text } from "~/locale/AppTranslations";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { AddressProvider } from "../address/AddressProvider";
import { ECMProvider } from "../cart/ECMProvider";
import { ECMHistoryProvider } from "../order/ECMHistoryProvider";
import { DistanceFeeProvider } from "./DistanceFeeProvider";
import { ECMBankProvider } from "./ECMBankProvider";
import { ECMTimeProvider } from "./ECMTimeProvider";
import { OrderPrices } from "./OrderPrices";
import { PointPayment } from "./PointPayment";

/**
 * Keeps all that a checkout shows in step: the fee with the address, the way of delivery with what is possible, the
 * points and the way to pay with the sum. Returns how to stop.
 */
export function followCheckout(): () => void {
  const time = read(ECMTimeProvider);
  const bank = read(ECMBankProvider);
  // The days and the terms change by the hour. What the page has begun to load isn't asked for twice.
  const load = (response: ApiResponse<unknown>) => {
    if (response.status !== "loading") void response.load();
  };
  load(time.bookingTimes);
  load(time.hourDeliveryInf);
  void read(AddressProvider).listAddress.get();
  // An order whose answer gets lost is found by those before it. What an earlier checkout knew of them is too old.
  void read(ECMHistoryProvider).histories.load(ECMHistoryRepository.loadHistory);
  if (bank.isOffered("vnpay")) void bank.listBank.get();
  const stops = [
    whenBack(() => load(time.bookingTimes)),
    read(DistanceFeeProvider).follow(),
    time.follow(),
    followDeliveryVoucher(),
    followPoints(),
    followPayment(),
  ];
  return () => stopAll(stops);
}

/** The points were meant for the sum as it was. */
function followPoints(): () => void {
  const [points, prices, cart] = [read(PointPayment), read(OrderPrices), read(ECMProvider)];
  points.setPointPayment(0);
  const takeBack = (messageKey: string) => {
    if (points.points === 0) return;
    points.setPointPayment(0);
    AppSnackBar.showFlushbar(text(messageKey));
  };
  const stops = [
    reaction(
      () => prices.voucherDiscount,
      () => takeBack("remove_point_when_apply_voucher"),
    ),
    reaction(
      () => `${cart.productsTotal} ${read(AddressProvider).currentAddress?.id}`,
      () => takeBack("remove_point_when_cart_change"),
    ),
    reaction(
      () => points.points > prices.withoutPoints,
      isTooMuch => isTooMuch && takeBack("remove_point_when_cart_change"),
    ),
  ];
  return () => stopAll(stops);
}

/** A voucher for the delivery is of no use for one that costs nothing, and stays for the next order. */
function followDeliveryVoucher(): () => void {
  const [cart, prices] = [read(ECMProvider), read(OrderPrices)];
  return reaction(
    () => prices.wayFee === 0 && cart.vouchers.some(({ vouchersType }) => vouchersType === "Delivery"),
    isUseless => {
      if (!isUseless) return;
      AppSnackBar.showFlushbar(text("voucher_delivery_not_for_free_delivery"));
      void cart.chooseVouchers(cart.vouchers.filter(({ vouchersType }) => vouchersType !== "Delivery"));
    },
    { fireImmediately: true },
  );
}

/** Beer and wine aren't paid at the door, and what the points leave over is paid nowhere else. */
function followPayment(): () => void {
  const [bank, prices, cart] = [read(ECMBankProvider), read(OrderPrices), read(ECMProvider)];
  const stops = [
    reaction(
      () => cart.hasBeerWine,
      hasBeerWine => hasBeerWine && bank.paymentType === "cod" && bank.updatePaymentType("vnpay"),
      { fireImmediately: true },
    ),
    reaction(
      () => prices.isTooLittleLeft,
      isTooLittle => {
        if (isTooLittle && cart.hasBeerWine)
          AppSnackBar.showFlushbar(text("e_warning_payment_beer_wine"), { duration: 3000 });
      },
    ),
    reaction(() => bank.paymentType, appAnalytics.firebaseLogPaymentInfo, { fireImmediately: true }),
  ];
  return () => stopAll(stops);
}

function stopAll(stops: (() => void)[]): void {
  for (const stop of stops) stop();
}
