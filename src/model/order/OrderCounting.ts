import type { JsonReader } from "~/core/JsonReader";

/** How many of the member's orders stand at each step. */
export class OrderCounting {
  readonly confirm: number;
  readonly processing: number;
  readonly delivering: number;

  constructor(json: JsonReader) {
    this.confirm = json.looseInt("confirm");
    this.processing = json.looseInt("processing");
    this.delivering = json.looseInt("delivering");
  }
}
