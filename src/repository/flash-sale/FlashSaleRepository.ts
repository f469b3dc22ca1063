import { currentStore } from "~/core/currentStore";
import { mainApi } from "~/core/mainApi";
import { FlashSaleItem } from "~/model/flash-sale/FlashSaleItem";

export const FlashSaleRepository = {
  /** The flash sales of the current store with an id: one, or none. */
  loadListFlashSale(id: number): Promise<FlashSaleItem[] | undefined> {
    return mainApi.post(
      "/flashsale/list-flashsale?page=1&preview_mode=0",
      () => ({ storeSiteCode: currentStore.getCurrentStore().siteCode, id, platform: 1 }),
      answer => answer.list("list", json => new FlashSaleItem(json)),
      { timeout: 10_000, retries: true, anyStatus: true },
    );
  },
};
