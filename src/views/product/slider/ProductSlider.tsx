import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { ApiResponse } from "~/core/ApiResponse";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { ButtonViewAll } from "~/ui/button/ButtonViewAll";
import { Loaded } from "~/ui/Loaded";
import { ProductRow } from "./ProductRow";
import styles from "./ProductSlider.module.css";

interface Props {
  title: string;
  icon?: ReactNode;
  of: ApiResponse<ECMProduct[]>;
  /** The screen that it stands on, as the events name it. */
  source: string;
  onViewAll: () => void;
}

/** A titled row of products that is loaded when it is looked at. It goes away when there are none. */
export const ProductSlider = observer(function ProductSlider(props: Props) {
  const { title, icon, of: response, source, onViewAll } = props;
  if (response.data?.length === 0) return null;
  return (
    <section className={styles.slider}>
      <header className={styles.bar}>
        <h2 className={styles.title}>
          {icon}
          {title}
        </h2>
        <ButtonViewAll textColor="var(--on-pale)" onPress={onViewAll} />
      </header>
      <div className={styles.place}>
        <Loaded of={response} loading={<Placeholders />}>
          {products => <ProductRow products={products} source={source} />}
        </Loaded>
      </div>
    </section>
  );
});

function Placeholders() {
  return (
    <div className={styles.placeholders}>
      {[0, 1, 2].map(i => (
        <div key={i} />
      ))}
    </div>
  );
}
