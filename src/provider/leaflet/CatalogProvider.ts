import { ApiResponse } from "~/core/ApiResponse";
import { CatalogRepository } from "~/repository/leaflet/CatalogRepository";

/** The printed catalogues of the current store. */
export class CatalogProvider {
  readonly catalogs = new ApiResponse(() => CatalogRepository.getCatalogs(), ["store", "language"]);
}
