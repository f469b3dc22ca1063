import type { JsonReader } from "~/core/JsonReader";

/** The store of the member's last online order. */
export class LatestOrderStore {
  readonly aPIVer: number;
  readonly message: string;
  readonly status: string;
  /** None when the member never ordered online. */
  readonly storeId?: number;

  constructor(json: JsonReader) {
    this.aPIVer = json.int("aPIVer", 1);
    this.message = json.text("message", "");
    this.status = json.text("status", "");
    this.storeId = json.object("data", undefined)?.int("id");
  }
}
