import type { JsonReader } from "~/core/JsonReader";

/** An order in the list of the member's orders. */
export class History {
  readonly id: string;

  constructor(json: JsonReader) {
    this.id = json.text("id");
  }
}
