import type { JsonReader } from "~/core/JsonReader";

/** A store of another chain. */
export class Competitors {
  readonly brand: string;
  readonly store: string;
  readonly latitude: number;
  readonly longitude: number;

  constructor(json: JsonReader) {
    this.brand = json.text("brand", "");
    this.store = json.text("store", "");
    this.latitude = json.decimal("latitude");
    this.longitude = json.decimal("longitude");
  }
}
