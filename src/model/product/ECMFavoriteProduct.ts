import type { JsonReader } from "~/core/JsonReader";

/** A product that the member marked with the heart. */
export class ECMFavoriteProduct {
  readonly barcode: string;

  constructor(json: JsonReader) {
    this.barcode = json.text("barcode");
  }
}
