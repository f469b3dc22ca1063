/*
 * Shows 5,000 made-up products in the app's own paged grid. The texts are loaded first, then the
 * source is filled page by page, and only then does React draw, so that no loading falls into the
 * scrolling.
 */
import { createRoot } from "react-dom/client";
import { appTranslations } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import "~/style/fonts.css";
import "~/style/global.css";
import { PagedGrid } from "~/ui/list/PagedList";
import { PagedSource } from "~/ui/list/PagedSource";
import { ScrollView } from "~/ui/list/ScrollView";
import { CategoryProductBox } from "~/views/product/tile/CategoryProductBox";
import styles from "./main.module.css";
import { productAt } from "./Product";

const COUNT = 5000;
const PAGE = 15;

/** Products from memory, so that only the drawing takes time. */
class Products extends PagedSource<ECMProduct> {
  protected async loadPage(pageIndex: number) {
    // Pages count from 1. Page 334 begins at 4,995, holds the last 5 products and reports that no
    // more follow.
    const first = (pageIndex - 1) * PAGE;
    const count = Math.min(PAGE, COUNT - first);
    const items = Array.from({ length: count }, (_, i) => productAt(first + i));
    return { items, hasMore: first + count < COUNT };
  }
}

await appTranslations.load("vi");
const source = new Products();
// One page after the other, since each answer decides whether another is asked for.
while (source.hasMore) await source.loadData();
createRoot(document.getElementById("root") as HTMLElement).render(
  <div id="list" className={styles.page}>
    <ScrollView onRefresh={source.refreshInPlace}>
      <PagedGrid source={source} gap={8} ratio={0.56}>
        {product => <CategoryProductBox product={product} source="category" />}
      </PagedGrid>
    </ScrollView>
  </div>,
);
