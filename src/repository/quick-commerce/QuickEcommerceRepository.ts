import { currentStore } from "~/core/currentStore";
import { mainApi } from "~/core/mainApi";
import { type QECategoryDetail, readQECategoryDetail } from "~/model/quick-commerce/QECategoryDetail";
import type { StallItem } from "~/model/stall/StallItem";
import { StallRepository } from "../stall/StallRepository";

const REQUEST = { timeout: 20_000, anyStatus: true };

/** The client of the current store's fast delivery. */
export const QuickEcommerceRepository = {
  /** Whether the store delivers fast to so far away, in metres. */
  async checkDistanceQEZone(distance: number): Promise<boolean> {
    const isInside = await mainApi.post(
      "/quick-ecommerce/checkDistanceAvailable",
      () => ({ store: currentStore.getCurrentStore().siteCode, distance }),
      answer => answer.value("status") === true,
      REQUEST,
    );
    return isInside ?? false;
  },

  fetchCateInfoQuickEcommerceCate(category: number): Promise<QECategoryDetail | undefined> {
    return mainApi.post(
      "/order2/list-product-quick-ecommerce",
      () => ({ category, store: currentStore.getCurrentStore().siteCode }),
      answer => readQECategoryDetail(answer.object("category_detail")),
      REQUEST,
    );
  },

  /** The counter with an id. */
  async fetchStallInfoQuickEcommerce(quickEcommerceId: number): Promise<StallItem | undefined> {
    const stalls = await StallRepository.loadListStall(
      { quickEcommerceId },
      "/quick-ecommerce/listQuickEcommerce",
    );
    return stalls?.[0];
  },
};
