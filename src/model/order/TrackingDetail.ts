import type { JsonReader } from "~/core/JsonReader";

/** One order in full. */
export class TrackingDetail {
  readonly id: string;
  /** 0 pending, 1 confirmed, 2 preparing, 3 delivering, 4 finished, 5 cancelled. */
  readonly status: number;

  constructor(json: JsonReader) {
    this.id = json.text("id");
    this.status = json.int("status", 0);
  }
}
