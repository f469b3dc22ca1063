import { currentStore } from "~/core/currentStore";
import type { JsonReader } from "~/core/JsonReader";
import { mainApi } from "~/core/mainApi";
import { readStallFixedBanner, type StallFixedBanner } from "~/model/stall/StallFixedBanner";
import { readStallItem, type StallItem } from "~/model/stall/StallItem";

const PATIENCE = 10_000;

interface Filter {
  page?: number;
  stallId?: number;
  quickEcommerceId?: number;
}

export const StallRepository = {
  /** A page of the current store's stalls, or the one with an id. */
  loadListStall(
    { page = 1, stallId, quickEcommerceId }: Filter,
    path = "/gh/listGh",
  ): Promise<StallItem[] | undefined> {
    // Where there is no such stall, null stands in the list.
    const read = (answer: JsonReader) =>
      answer.values("list")[0] === null ? [] : answer.list("list", readStallItem);
    return mainApi.get(path, read, {
      query: () => ({
        page,
        storeSiteCode: currentStore.getCurrentStore().siteCode,
        preview_mode: 0,
        ghId: stallId,
        quickEcommerceId,
      }),
      timeout: PATIENCE,
      retries: true,
      anyStatus: true,
    });
  },

  /** The banners above all stalls, which are the same in every store. There always are some. */
  async fetchListFixedBanner(): Promise<StallFixedBanner[] | undefined> {
    const banners = await mainApi.get(
      "/gh/fixedBanner",
      answer => answer.list("list", readStallFixedBanner),
      {
        timeout: PATIENCE,
        retries: true,
      },
    );
    return banners?.length === 0 ? undefined : banners;
  },
};
