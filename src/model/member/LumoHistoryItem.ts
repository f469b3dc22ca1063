import type { JsonReader } from "~/core/JsonReader";

/** Points that came to a points card, or went from it. */
export type LumoHistoryItem = ReturnType<typeof readLumoHistoryItem>;
export const readLumoHistoryItem = (json: JsonReader) => {
  const isEarned = json.text("type") === "1";
  const value = json.decimal("value");
  return {
    /** In seconds since 1970. */
    date: json.decimal("date"),
    points: isEarned ? value : -value,
    /** None for the points of a game. */
    storeName: json.text("store_name", "").trim(),
  };
};
