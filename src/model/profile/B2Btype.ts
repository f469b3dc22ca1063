import type { JsonReader } from "~/core/JsonReader";

/** A kind of business that a member can register. */
export class B2Btype {
  readonly value: string;
  readonly name: string;
  readonly description: string;

  constructor(json: JsonReader) {
    this.value = json.text("value", "");
    this.name = json.text("name", "");
    this.description = json.text("description", "");
  }
}
