import type { JsonReader } from "~/core/JsonReader";

/** A voucher of the shop. */
export class VoucherItem {
  readonly id: number;
  readonly title: string;

  constructor(json: JsonReader) {
    this.id = json.int("id");
    this.title = json.text("title", "");
  }
}
