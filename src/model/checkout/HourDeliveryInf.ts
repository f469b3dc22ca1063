import type { JsonReader } from "~/core/JsonReader";

/** Whether a store delivers within the hour now, and when it does. */
export type HourDeliveryInf = ReturnType<typeof readHourDeliveryInf>;
export const readHourDeliveryInf = (json: JsonReader) => ({
  /** 0 while it doesn't. */
  status: json.int("status", 0),
  /** From when to when, such as "8:00-19:00". */
  timeApply: json.text("time_apply", ""),
});
