import type { ECMProduct } from "~/model/product/ECMProduct";
import { PagedGrid } from "~/ui/list/PagedList";
import type { PagedSource } from "~/ui/list/PagedSource";
import { StripHead } from "~/ui/StripHead";
import { CategoryProductBox } from "../tile/CategoryProductBox";
import styles from "./EndlessProducts.module.css";
import { ProductLoadmoreIndicator } from "./ProductLoadmoreIndicator";

interface Props {
  title: string;
  source: PagedSource<ECMProduct>;
  /** The screen that they stand on, as the events name it. */
  screen: string;
  /** Whether nothing tells that there are no more. */
  hasSilentEnd?: boolean;
}

/** The products with which a page goes on for as long as the shopper does. */
export function EndlessProducts({ title, source, screen, hasSilentEnd }: Props) {
  return (
    <section className={styles.section}>
      <StripHead title={title} />
      <PagedGrid
        source={source}
        gap={10}
        ratio={0.56}
        indicator={<ProductLoadmoreIndicator source={source} hasSilentEnd={hasSilentEnd} />}
      >
        {product => <CategoryProductBox product={product} source={screen} />}
      </PagedGrid>
    </section>
  );
}
