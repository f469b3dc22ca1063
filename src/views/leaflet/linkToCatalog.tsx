import { openMissingPage } from "../MissingPage";

/** Opens a catalogue of the current store. */
export async function linkToCatalog(_catalogId: string) {
  openMissingPage("/catalog-detail-view");
}

/** Asks for the region, and opens the first of the catalogues (ids separated by ",") that its stores have. */
export async function linkToAllCatalog(_catalogIds: string) {
  openMissingPage("/catalog-detail-view");
}
