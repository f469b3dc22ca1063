import type { JsonReader } from "~/core/JsonReader";

/** A product on a receipt. */
export class ReceiptProduct {
  readonly productName: string;
  readonly barcode: string;

  constructor(json: JsonReader) {
    this.productName = json.text("product_name");
    this.barcode = json.text("barcode");
  }
}
