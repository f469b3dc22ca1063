import { openMissingPage } from "../MissingPage";

/** Opens the category tab, perhaps with a filter. */
export async function linkToEcmCategoryPage(_options?: { filter?: string }) {
  openMissingPage("/category");
}
