import { GlobalConfig } from "~/core/GlobalConfig";
import { mainApi } from "~/core/mainApi";
import { isNullOrEmpty } from "~/core/utility";
import { type Catalog, readCatalog } from "~/model/leaflet/Catalog";

export const CatalogRepository = {
  /** The catalogues of a store; of the current one where none is named, which `CatalogProvider` keeps. */
  getCatalogs(storeId?: number): Promise<Catalog[] | undefined> {
    const form = storeId === undefined ? GlobalConfig.storeMap : { storeID: `${storeId}` };
    return mainApi.post(
      "/catalog/get-catalog-by-store",
      form,
      answer =>
        isNullOrEmpty(answer.value("message")) ? [] : answer.object("message").list("catalog", readCatalog),
      { as: "form", timeout: 10_000 },
    );
  },
};
