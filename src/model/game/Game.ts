import type { JsonReader } from "~/core/JsonReader";

/** A game that members can play for gifts. */
export class Game {
  readonly id: number;
  readonly title: string;

  constructor(json: JsonReader) {
    this.id = json.int("id", 0);
    this.title = json.text("title", "");
  }
}
