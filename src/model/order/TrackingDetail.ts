import type { JsonReader } from "~/core/JsonReader";

/** One order in full. */
export type TrackingDetail = ReturnType<typeof readTrackingDetail>;
export const readTrackingDetail = (json: JsonReader) => ({
  id: json.text("id"),
  /** 0 pending, 1 confirmed, 2 preparing, 3 delivering, 4 finished, 5 cancelled. */
  status: json.int("status", 0),
});
