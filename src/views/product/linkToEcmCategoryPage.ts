import { read } from "~/core/read";
import type { ECMFilter } from "~/model/product/ECMFilter";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { CategoryProvider } from "~/provider/product/CategoryProvider";
import { showTab } from "../navigation/simpleTargets";

/** Opens the category tab with the products of a filter, or with those of all categories. */
export function linkToEcmCategoryPage(filter?: ECMFilter): void {
  showTab(ViewIndex.Category);
  read(CategoryProvider).showFilter(filter);
}
