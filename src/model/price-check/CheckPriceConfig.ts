import { JsonError, type JsonReader } from "~/core/JsonReader";

/** How the back end has set the price check. */
export type CheckPriceConfig = ReturnType<typeof readCheckPriceConfig>;
export const readCheckPriceConfig = (json: JsonReader) => {
  if (!Array.isArray(json.value("listCompetitor"))) throw new JsonError('"listCompetitor" is not a list');
  return {
    /** Whether a member may check prices from anywhere. */
    vip: json.int("vip", 0) === 1,
  };
};
