/*
 * Fills QuickDetailPage with a category that its caller has already looked up, so that only the
 * products are still to be fetched, page by page, by the category's id.
 */
import { observer } from "mobx-react-lite";
import type { QECategoryDetail } from "~/model/quick-commerce/QECategoryDetail";
import { titleOf } from "~/model/start/appInfoParts";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { ECMProductTitle } from "../product/tile/ECMProductTitle";
import { QuickDetailPage } from "./QuickDetailPage";

interface Props {
  category: QECategoryDetail;
}

/** The page of a category of the fast delivery. */
export const QuickEcommerceCategoryDetail = observer(function QuickEcommerceCategoryDetail({
  category,
}: Props) {
  const { id, title, description, banner } = category;
  // A category has a single banner, which goes into a list because the page takes several.
  return (
    <QuickDetailPage
      title={titleOf(title)}
      description={description}
      banners={[banner]}
      fetchProducts={page => ECMCategoryRepository.fetchQuickEcommerceProductList(id, page)}
    >
      {product => <ECMProductTitle product={product} source="quick_ecommerce_cate_detail" />}
    </QuickDetailPage>
  );
});
