import { currentStore } from "~/core/currentStore";
import { mainApi } from "~/core/mainApi";
import { StallItem } from "~/model/stall/StallItem";

interface Filter {
  stallId?: number;
  quickEcommerceId?: number;
}

class StallRepositoryClient {
  /** The stall whose products are being drawn. */
  currentStallItem?: StallItem;

  /** The first stalls of the current store, or the one with an id; nothing where there are none. */
  async loadListStall(
    { stallId, quickEcommerceId }: Filter,
    path = "/gh/listGh",
  ): Promise<StallItem[] | undefined> {
    const { siteCode } = currentStore.getCurrentStore();
    const stall = stallId === undefined ? "" : `&ghId=${stallId}`;
    const counter = quickEcommerceId ? `&quickEcommerceId=${quickEcommerceId}` : "";
    const stalls = await mainApi.get(
      `${path}?page=1&storeSiteCode=${siteCode}&preview_mode=0${stall}${counter}`,
      answer => answer.list("list", json => new StallItem(json)),
      { timeout: 10_000, retries: true, anyStatus: true },
    );
    return stalls?.length ? stalls : undefined;
  }
}

export const StallRepository = new StallRepositoryClient();
