import type { JsonReader } from "~/core/JsonReader";

/** A themed sales page of a store. */
export type CampaignItem = ReturnType<typeof readCampaignItem>;
export const readCampaignItem = (json: JsonReader) => ({
  id: json.int("id", undefined),
  name: json.text("name", ""),
});
