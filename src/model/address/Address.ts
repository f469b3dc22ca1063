import type { JsonReader } from "~/core/JsonReader";

/** Where a member has orders delivered. */
export class Address {
  readonly id: number;
  /** Chosen when the book has loaded. */
  readonly isDefault: boolean;

  constructor(json: JsonReader) {
    this.id = json.int("id");
    this.isDefault = json.bool("default", false);
  }
}
