import type { JsonReader } from "~/core/JsonReader";

/** A flash sale, as its page shows it. */
export class FlashSaleItem {
  readonly id: number;

  constructor(json: JsonReader) {
    this.id = json.int("id");
  }
}
