import { ApiResponse } from "~/core/ApiResponse";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { ECMFilter } from "~/model/product/ECMFilter";
import type { ECMProduct } from "~/model/product/ECMProduct";
import type { AppInfo } from "~/model/start/AppInfo";
import { ECMCategoryRepository, type ProductListOptions } from "~/repository/product/ECMCategoryRepository";

/** The short rows of products of the home and search pages. Each is loaded when it is looked at; those of home are kept. */
export class ECMProductProvider {
  readonly promotionProducts = slider(() => ({ filterBy: "promotion" }), {}, "promotion");
  readonly bestsellProducts = slider(() => ({ filterBy: "best_seller" }), {}, "bestsell");
  readonly tetPackageProducts = slider(categoryOf("catePackageCampaignID"), {}, "tetPackage");
  readonly memberPriceProducts = slider(categoryOf("cateCampaignID"), { list: "memberPrice" }, "memberPrice");
  readonly searchViewProducts = slider(categoryOf("cateSearchViewID"));
  readonly searchViewProducts2 = slider(categoryOf("cateSearchView2ID"));
  readonly searchViewProducts3 = slider(categoryOf("cateSearchView3ID"));
}

type CategoryKey =
  "catePackageCampaignID" | "cateCampaignID" | "cateSearchViewID" | "cateSearchView2ID" | "cateSearchView3ID";

/** The products of a category that the remote configuration names. */
const categoryOf = (key: CategoryKey & keyof AppInfo) => () => ({ category: GlobalConfig.appInfo?.[key] });

function slider(
  filter: () => ECMFilter,
  options: ProductListOptions = {},
  keptAs?: string,
): ApiResponse<ECMProduct[]> {
  return new ApiResponse(
    async () => (await ECMCategoryRepository.fetchProductList(filter(), 1, options))?.products,
    ["store", "language"],
    { keptAs },
  );
}
