import type { JsonReader } from "~/core/JsonReader";

/** A game that members can play for gifts. */
export type Game = ReturnType<typeof readGame>;
export const readGame = (json: JsonReader) => ({
  id: json.int("id", 0),
  title: json.text("title", ""),
});
