import type { JsonReader } from "~/core/JsonReader";

/** What the shop has stored of the holder of a points card. */
export type AccountFullInfo = ReturnType<typeof readAccountFullInfo>;
export const readAccountFullInfo = (json: JsonReader) => ({
  /** Whether nothing of it is missing. */
  isFullInfo: json.int("isFullInfo") !== 0,
});
