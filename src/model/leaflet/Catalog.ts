import type { JsonReader } from "~/core/JsonReader";

/** A store's printed catalogue of offers. */
export class Catalog {
  readonly id: number;

  constructor(json: JsonReader) {
    this.id = json.int("id");
  }
}
