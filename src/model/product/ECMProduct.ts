import type { JsonReader } from "~/core/JsonReader";

/** A product, and a line of the cart. */
export class ECMProduct {
  readonly id: number;
  readonly barcode: string;
  readonly count: number;
  /** 0 normal, 1 flash sale, 2 purchase with purchase, 3 quick commerce, 6 member price. */
  readonly type: number;
  /** Its flash sale. */
  readonly schemeId: number;

  constructor(json: JsonReader) {
    this.id = json.int("id");
    this.barcode = json.text("barcode");
    this.count = json.int("count", 1);
    this.type = json.int("type", 0);
    this.schemeId = json.int("schemeId", 0);
  }
}
