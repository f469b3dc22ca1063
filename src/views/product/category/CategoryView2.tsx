/*
 * Lays out the category tab, with the column of categories beside the grid of products. The two
 * don't speak to each other: both read CategoryProvider, where a tap in the column chooses a
 * category and productSource supplies the grid. Shelves observes on its own, so what it reads
 * redraws it without the bars around it.
 */
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { CategoryProvider } from "~/provider/product/CategoryProvider";
import { ListStore } from "~/provider/store/ListStore";
import { PagedGrid } from "~/ui/list/PagedList";
import { ScrollView } from "~/ui/list/ScrollView";
import { PageTitle } from "~/ui/PageTitle";
import { ComingSoon } from "~/views/cart/ComingSoon";
import { GoToCartButton } from "~/views/cart/GoToCartButton";
import { AppBarV2 } from "~/views/home/AppBarV2";
import { ProductLoadmoreIndicator } from "../list/ProductLoadmoreIndicator";
import { CategoryProductBox } from "../tile/CategoryProductBox";
import styles from "./CategoryView2.module.css";
import { SideCategory } from "./SideCategory";

/** The category tab: the store's categories, and the products of the chosen one. */
export const CategoryView2 = observer(function CategoryView2() {
  return (
    <>
      <PageTitle>{text("nav_category")}</PageTitle>
      <AppBarV2 screen="category" />
      <Shelves />
      <GoToCartButton />
    </>
  );
});

const Shelves = observer(function Shelves() {
  const { productSource } = read(CategoryProvider);
  // ComingSoon waits for appInfo: without it the shelves are drawn, whatever enableOrderOnline()
  // would say.
  if (GlobalConfig.appInfo && !read(ListStore).enableOrderOnline()) return <ComingSoon />;
  // The grid, its indicator and the pull to refresh must share one productSource. refreshInPlace
  // is passed as a bare function, so it has to work without being called on its object.
  return (
    <div className={styles.body}>
      <SideCategory />
      <ScrollView isWide className={styles.products} onRefresh={productSource.refreshInPlace}>
        <PagedGrid
          source={productSource}
          gap={8}
          ratio={0.56}
          indicator={<ProductLoadmoreIndicator source={productSource} />}
        >
          {product => <CategoryProductBox product={product} source="category" />}
        </PagedGrid>
      </ScrollView>
    </div>
  );
});
