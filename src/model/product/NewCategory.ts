import type { JsonReader } from "~/core/JsonReader";

/** A category of products, with those inside it. */
export class NewCategory {
  readonly id: number;
  /** By this one the products name their categories. */
  readonly referenceId: number;
  readonly name: string;
  readonly thumbnail: string;
  /** A small picture beside it; empty for most. */
  readonly bag: string;
  readonly children: NewCategory[];

  constructor(json: JsonReader) {
    this.id = json.int("id");
    this.referenceId = json.int("reference_id");
    this.name = json.text("name");
    this.thumbnail = json.text("thumbnail");
    this.bag = json.text("bag");
    this.children = json.list("children", child => new NewCategory(child), []);
  }
}
