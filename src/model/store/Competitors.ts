import type { JsonReader } from "~/core/JsonReader";

/** A store of another chain. */
export type Competitors = ReturnType<typeof readCompetitors>;
export const readCompetitors = (json: JsonReader) => ({
  brand: json.text("brand", ""),
  store: json.text("store", ""),
  latitude: json.decimal("latitude"),
  longitude: json.decimal("longitude"),
});
