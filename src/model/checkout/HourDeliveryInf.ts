import type { JsonReader } from "~/core/JsonReader";

/** Whether a store delivers within the hour now, and when it does. */
export class HourDeliveryInf {
  /** 0 while it doesn't. */
  readonly status: number;
  /** From when to when, such as "8:00-19:00". */
  readonly timeApply: string;

  constructor(json: JsonReader) {
    this.status = json.int("status", 0);
    this.timeApply = json.text("time_apply", "");
  }
}
