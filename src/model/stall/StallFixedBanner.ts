import type { JsonReader } from "~/core/JsonReader";
import { readBannerScheme } from "../product/Scheme";

/** A banner above all stalls. */
export type StallFixedBanner = ReturnType<typeof readStallFixedBanner>;
export const readStallFixedBanner = (json: JsonReader) => ({
  ...readBannerScheme(json),
  /** The scheme of the stall, or the time slot of the flash sale, that it opens. */
  extraValue: json.text("extra_value", "0"),
  sort: json.int("sort"),
});
