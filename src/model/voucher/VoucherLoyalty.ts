import type { JsonReader } from "~/core/JsonReader";

/** A voucher as the loyalty programme and the cart know it. */
export class VoucherLoyalty {
  readonly id?: number;
  readonly name: string;

  constructor(json: JsonReader) {
    this.id = json.int("id", undefined);
    this.name = json.text("name", "Voucher name");
  }
}
