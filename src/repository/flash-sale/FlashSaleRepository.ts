import { currentStore } from "~/core/currentStore";
import { mainApi } from "~/core/mainApi";
import { type FlashSaleItem, readFlashSaleItem } from "~/model/flash-sale/FlashSaleItem";

export const FlashSaleRepository = {
  /** The flash sale with an id; null where the current store has no such one. */
  async findFlashSale(id: number): Promise<FlashSaleItem | null | undefined> {
    const list = await mainApi.post(
      "/flashsale/list-flashsale",
      () => ({ storeSiteCode: currentStore.getCurrentStore().siteCode, id, platform: 1 }),
      answer => answer.list("list", readFlashSaleItem),
      { query: { page: 1, preview_mode: 0 }, timeout: 10_000, retries: true, anyStatus: true },
    );
    return list && (list[0] ?? null);
  },
};
