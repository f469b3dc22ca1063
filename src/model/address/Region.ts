import type { JsonReader } from "~/core/JsonReader";

/** The levels of an address, from the top. */
export type AddressLevel = "province" | "district" | "wards";

/** A province, a district or a ward. */
export class Region {
  readonly id: number;
  readonly name: string;
  /** Names the region as the parent of the next level. */
  readonly code: string;
  /** What kind of region it is, in words. */
  readonly type: string;

  constructor(json: JsonReader) {
    this.id = json.int("id");
    this.name = json.text("name");
    this.code = json.text("code");
    this.type = json.text("type");
  }

  get label(): string {
    return `${this.type.trim()} ${this.name.trim()}`.trim();
  }
}
