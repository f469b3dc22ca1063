import type { Catalog } from "~/model/leaflet/Catalog";
import { CatalogRepository } from "~/repository/leaflet/CatalogRepository";

/** The printed catalogues of the stores. */
export class CatalogProvider {
  /** Those of a store; of the current one where none is named. */
  getCatalogs(storeId?: number): Promise<Catalog[] | undefined> {
    return CatalogRepository.getCatalogs(storeId);
  }
}
