import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { HomeRecommendations } from "~/provider/home/HomeRecommendations";
import { PagedGrid } from "~/ui/list/PagedList";
import { ProductLoadmoreIndicator } from "../product/list/ProductLoadmoreIndicator";
import { CategoryProductBox } from "../product/tile/CategoryProductBox";
import styles from "./Recommendations.module.css";

/** On a tablet, a product takes about this much. */
const WIDTH = 250;

/** What the shopper may like too: the end of the home tab, which goes on and on. */
export const Recommendations = observer(function Recommendations() {
  const { loadMoreController } = read(HomeRecommendations);
  const shortestSide = Math.min(innerWidth, innerHeight);
  return (
    <section className={styles.section}>
      <h2>{text("recommendation_product_title")}</h2>
      <PagedGrid
        source={loadMoreController}
        columns={shortestSide > 600 ? Math.ceil(shortestSide / WIDTH) : 2}
        gap={10}
        ratio={0.56}
        indicator={<ProductLoadmoreIndicator source={loadMoreController} />}
      >
        {product => <CategoryProductBox product={product} source="home" />}
      </PagedGrid>
    </section>
  );
});
