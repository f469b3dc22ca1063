import { read } from "~/core/read";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { CategoryProvider } from "~/provider/product/CategoryProvider";
import { showTab } from "../navigation/simpleTargets";

/** Opens the category tab with the products of all categories. */
export async function linkToEcmCategoryPage(): Promise<void> {
  showTab(ViewIndex.Category);
  const categories = read(CategoryProvider);
  await categories.categoryResponse.get();
  categories.chooseCateFromSide();
}
