import { read } from "~/core/read";
import type { ECMFilter } from "~/model/product/ECMFilter";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { CategoryProvider } from "~/provider/product/CategoryProvider";
import { leaveForTab } from "../navigation/simpleTargets";

/** Opens the category tab with the products of a filter, or with those of all categories. */
export async function linkToEcmCategoryPage(filter?: ECMFilter): Promise<void> {
  if (await leaveForTab(ViewIndex.Category)) read(CategoryProvider).showFilter(filter);
}
