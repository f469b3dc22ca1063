import { JsonError, type JsonReader } from "~/core/JsonReader";

/** How the back end has set the price check. */
export class CheckPriceConfig {
  /** Whether a member may check prices from anywhere. */
  readonly vip: boolean;

  constructor(json: JsonReader) {
    if (!Array.isArray(json.value("listCompetitor"))) throw new JsonError('"listCompetitor" is not a list');
    this.vip = json.int("vip", 0) === 1;
  }
}
