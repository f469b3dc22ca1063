import { GlobalConfig } from "~/core/GlobalConfig";
import { mainApi } from "~/core/mainApi";
import { isNullOrEmpty } from "~/core/utility";
import { Catalog } from "~/model/leaflet/Catalog";

export const CatalogRepository = {
  /** The catalogues of a store; of the current one where none is named. */
  getCatalogs(storeId?: number): Promise<Catalog[] | undefined> {
    const form = storeId === undefined ? GlobalConfig.storeMap : { storeID: `${storeId}` };
    return mainApi.post(
      "/catalog/get-catalog-by-store",
      undefined,
      answer =>
        isNullOrEmpty(answer.value("message"))
          ? []
          : answer.object("message").list("catalog", json => new Catalog(json)),
      { body: new URLSearchParams(form), timeout: 10_000 },
    );
  },
};
