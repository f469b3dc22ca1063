import type { JsonReader } from "~/core/JsonReader";

/** A maker's shop within the shop of a store, or a counter of the fast delivery. */
export class StallItem {
  readonly id: number;
  /** The site code of its store. */
  readonly storeSiteCode: number;

  constructor(json: JsonReader) {
    this.id = json.int("id");
    this.storeSiteCode = json.int("store_site_code");
  }
}
