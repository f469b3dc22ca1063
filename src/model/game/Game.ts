import type { JsonReader } from "~/core/JsonReader";

/** A game that members can play for gifts. */
export type Game = ReturnType<typeof readGame>;
export const readGame = (json: JsonReader) => ({
  id: json.int("id", 0),
  title: json.text("title", ""),
  /** How the events name it. */
  trackingId: json.text("tracking_id", ""),
  banner: json.text("banner_url", ""),
  /** HTML. */
  description: json.text("desc", ""),
  reward: json.text("reward", ""),
  /** In seconds since 1970. */
  endDate: json.int("end_date", 0),
  /** 2 is a game of the web, the only kind that starts here. */
  type: json.int("type", 2),
  /** Where the game stands on the web. */
  address: `${json.value("load_data") ?? ""}`,
  /** Whether it is played with the points card, and not in the app. */
  playedWithCard: json.bool("played_with_card", false),
  requireVersion: json.text("require_version", "2.3.6"),
  themeColor: json.text("theme_color", "") || "#79BE29",
});
