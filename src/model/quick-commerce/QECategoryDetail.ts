import type { JsonReader } from "~/core/JsonReader";
import { readTextPair } from "../start/appInfoParts";

/** A category of the fast delivery, as its page shows it. */
export type QECategoryDetail = ReturnType<typeof readQECategoryDetail>;
export const readQECategoryDetail = (json: JsonReader, id: number) => ({
  id,
  title: readTextPair(json, "title"),
  /** As HTML. */
  description: readTextPair(json, "description"),
  banner: json.text("banner", ""),
});
