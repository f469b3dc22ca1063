import { currentStore } from "~/core/currentStore";
import { mainApi } from "~/core/mainApi";
import { readStallItem, type StallItem } from "~/model/stall/StallItem";

interface Filter {
  stallId?: number;
  quickEcommerceId?: number;
}

class StallRepositoryClient {
  /** The stall whose products are being drawn. */
  currentStallItem?: StallItem;

  /** The first stalls of the current store, or the one with an id. */
  loadListStall(
    { stallId, quickEcommerceId }: Filter,
    path = "/gh/listGh",
  ): Promise<StallItem[] | undefined> {
    return mainApi.get(path, answer => answer.list("list", readStallItem), {
      query: () => ({
        page: 1,
        storeSiteCode: currentStore.getCurrentStore().siteCode,
        preview_mode: 0,
        ghId: stallId,
        quickEcommerceId,
      }),
      timeout: 10_000,
      retries: true,
      anyStatus: true,
    });
  }
}

export const StallRepository = new StallRepositoryClient();
