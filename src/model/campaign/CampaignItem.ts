import type { JsonReader } from "~/core/JsonReader";

/** A themed sales page of a store. */
export class CampaignItem {
  readonly id?: number;

  constructor(json: JsonReader) {
    this.id = json.int("id", undefined);
  }
}
