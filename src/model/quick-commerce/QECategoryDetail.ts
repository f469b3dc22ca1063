import type { JsonReader } from "~/core/JsonReader";

/** A category of the fast delivery, as its page shows it. */
export class QECategoryDetail {
  readonly id: number;

  constructor(json: JsonReader) {
    this.id = json.int("id", 0);
  }
}
