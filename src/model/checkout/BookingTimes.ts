import { JsonError, type JsonReader } from "~/core/JsonReader";
import { type PaymentType, paymentBy, paymentTypes } from "./payments";

/** The ways to get an order, by the back end's numbers. */
export const DeliveryType = {
  /** The store brings it. */
  standard: 1,
  /** The shopper fetches it at the store. */
  pickUp: 2,
  /** Somebody else brings it, for a fee of their own. */
  partner: 3,
  /** It comes within the hour. */
  instant: 99,
};

/** One of the ways in which a store delivers. */
export type ECMDeliveryProvider = ReturnType<typeof readDeliveryProvider>;
const readDeliveryProvider = (json: JsonReader) => ({
  id: json.int("id"),
  /** One of `DeliveryType`. */
  type: json.int("type"),
  /** Its own fee in dong, where it has one. */
  fee: wholeOrNothing(json.value("fee")),
});

/** A day on which a store delivers. */
export type ECMDate = ReturnType<typeof readDay>;
const readDay = (json: JsonReader) => ({
  /** As "2026-12-31". */
  date: readDate(json.text("day")),
  times: json.list("time_range", readTime, []),
});

const readTime = (json: JsonReader) => ({ id: json.int("id"), timeLabel: json.text("time_label") });

/** When and how a store delivers, and what can be paid with there. */
export type BookingTimes = ReturnType<typeof readBookingTimes>;
export const readBookingTimes = (json: JsonReader, providersBefore: readonly ECMDeliveryProvider[]) => {
  const status = json.object("delivery_status", undefined);
  return {
    days: json.wholeList("data", readDay),
    /** Whether a day can be chosen now. Where not, the store may say why. */
    isOpen: (status?.int("statusDelivery", 0) ?? 0) !== 0,
    messageOffDelivery: status?.text("messageOffDelivery", "") ?? "",
    /** A store may name them only when they have changed. */
    providers: json.list("list_shipping", readDeliveryProvider, providersBefore),
    /** Which of them is chosen for a shopper who hasn't; see `chooseDelivery`. */
    statusAutoSelectDelivery: json.int("status_auto_select_delivery", undefined),
    /** Whether each way to pay is offered, where this store says something of its own about it. */
    payments: Object.fromEntries(
      paymentTypes.map(type => [type, readSwitch(json, paymentBy(type).switch)]),
    ) as Record<PaymentType, boolean | undefined>,
  };
};

function readSwitch(json: JsonReader, key: string | undefined): boolean | undefined {
  const status = key && json.int(key, undefined);
  return !key || status === undefined ? undefined : status === 1;
}

function readDate(day: string): string {
  if (!/^\d{4}-\d{2}-\d{2}$/.test(day) || Number.isNaN(Date.parse(day)))
    throw new JsonError(`"${day}" is no day`);
  return day;
}

function wholeOrNothing(value: unknown): number | undefined {
  return /^-?\d+$/.test(`${value}`) ? Number(value) : undefined;
}
