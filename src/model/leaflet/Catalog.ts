import type { JsonReader } from "~/core/JsonReader";
import { settings } from "~/core/settings";

/** A store's printed catalogue of offers. */
export type Catalog = ReturnType<typeof readCatalog>;
export const readCatalog = (json: JsonReader) => ({
  id: json.int("id"),
  catalogueName: json.text("catalogueName", ""),
  cover: atFullHost(json.text("bannerUrl", "")),
  /** Days as they are printed. */
  dateFrom: json.text("dateFrom", ""),
  dateTo: json.text("dateTo", ""),
  /** The pictures of its pages. */
  pages: json.texts("listURLimage"),
  /** Where its way to the shop leads. */
  linkTo: json.text("link_to", ""),
  linkToValue: json.text("link_to_value", ""),
  extraValue: json.text("extra_value", ""),
});

/** The chain's web site answers only under its full name, "www" and all; covers are sometimes given without. */
function atFullHost(address: string): string {
  const full = `://${new URL(settings.brandingDomain).host}`;
  return address.replace(full.replace("://www.", "://"), full);
}
