/*
 * Asks about the fast delivery of the current store: whether it reaches a distance, its categories
 * and its counters. Categories come straight from mainApi, while counters go through
 * StallRepository with a path of their own. In the two lookups by id, null means that there is no
 * such thing and undefined that no answer could be had.
 */
import { currentStore } from "~/core/currentStore";
import { mainApi, noSuchThing } from "~/core/mainApi";
import { type QECategoryDetail, readQECategoryDetail } from "~/model/quick-commerce/QECategoryDetail";
import {
  type QuickEcommerceCateItem,
  readQuickEcommerceCateItem,
} from "~/model/quick-commerce/QuickEcommerceCateItem";
import type { StallItem } from "~/model/stall/StallItem";
import { StallRepository } from "../stall/StallRepository";

const REQUEST = { timeout: 20_000, anyStatus: true };
const COUNTERS = "/quick-ecommerce/listQuickEcommerce";

/** The client of the current store's fast delivery. */
export const QuickEcommerceRepository = {
  /** Whether the store delivers fast to so far away, in metres. */
  checkDistanceQEZone(distance: number): Promise<boolean | undefined> {
    // Anything but a status of exactly true, such as 1 or "true", counts as too far.
    return mainApi.post(
      "/quick-ecommerce/checkDistanceAvailable",
      () => ({ store: currentStore.getCurrentStore().siteCode, distance }),
      answer => answer.value("status") === true,
      REQUEST,
    );
  },

  fetchQuickEcommerceCate(): Promise<QuickEcommerceCateItem[] | undefined> {
    return mainApi.post(
      "/order2/list-category-quick-ecommerce",
      () => ({ store: currentStore.getCurrentStore().siteCode }),
      answer => answer.list("categories", readQuickEcommerceCateItem),
      REQUEST,
    );
  },

  /** The category with an id; null where there is none. */
  fetchCateInfoQuickEcommerceCate(category: number): Promise<QECategoryDetail | null | undefined> {
    return mainApi.post(
      "/order2/list-product-quick-ecommerce",
      () => ({ category, store: currentStore.getCurrentStore().siteCode }),
      answer => {
        // The fallback of undefined lets a missing detail reach the check below, where noSuchThing
        // decides what the answer means.
        const detail = answer.object("category_detail", undefined);
        return detail ? readQECategoryDetail(detail, category) : noSuchThing(answer);
      },
      REQUEST,
    );
  },

  fetchListStallQuickEcommerce(): Promise<StallItem[] | undefined> {
    // The empty filter asks for all counters; the lookup by id below uses the same path with
    // quickEcommerceId.
    return StallRepository.loadListStall({}, COUNTERS);
  },

  /** The counter with an id; null where there is none. */
  async fetchStallInfoQuickEcommerce(quickEcommerceId: number): Promise<StallItem | null | undefined> {
    const stalls = await StallRepository.loadListStall({ quickEcommerceId }, COUNTERS);
    // Undefined passes through as it is, an empty list gives null, and otherwise the first counter
    // is taken.
    return stalls && (stalls[0] ?? null);
  },
};
