import type { JsonReader } from "~/core/JsonReader";

/** Whether a store delivers within the hour now, and on what terms. */
export type HourDeliveryInf = ReturnType<typeof readHourDeliveryInf>;
export const readHourDeliveryInf = (json: JsonReader) => {
  const terms = json.object("hour_delivery", undefined);
  return {
    terms: terms && readTerms(terms),
    /** 0 while it doesn't. */
    status: json.int("status", 0),
    /** The key of why it doesn't; see `instantError`. */
    error: json.text("error", ""),
    /** From when to when, such as "8:00-19:00". */
    timeApply: json.text("time_apply", ""),
  };
};

/** All amounts are in dong. */
export type HourDelivery = ReturnType<typeof readTerms>;
const readTerms = (json: JsonReader) => ({
  /** Whether the fee is for each kilometre, not for the way as a whole. */
  isPerKilometre: json.int("type") === 2,
  fee: json.int("fee"),
  /** What being there within the hour costs. */
  fee1h: json.int("fee_1h"),
  /** The least that the products must cost; 0 for none. */
  totalMoneyApply: json.int("total_money_apply", 0),
  /** Kilometres. */
  maxDistance: json.int("max_distance"),
});

/** What the way of so many metres costs. */
export function getDistanceFee({ isPerKilometre, fee }: HourDelivery, metres: number): number {
  return isPerKilometre ? Math.trunc((metres / 1000) * fee) : fee;
}

const HOURS = ["8:00", "19:00"];

/** From when to when it does. */
export function serviceHours(delivery: HourDeliveryInf | undefined): string[] {
  const hours = delivery?.timeApply.split("-") ?? [];
  return hours.length === 2 ? hours : HOURS;
}
