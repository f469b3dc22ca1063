import type { JsonReader } from "~/core/JsonReader";

/** What the shop has stored of the holder of a points card. */
export class AccountFullInfo {
  /** Whether nothing of it is missing. */
  readonly isFullInfo: boolean;

  constructor(json: JsonReader) {
    this.isFullInfo = json.int("isFullInfo") !== 0;
  }
}
