import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { ApiResponse } from "~/core/ApiResponse";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { Loaded } from "~/ui/Loaded";
import { ProductRow } from "./ProductRow";
import styles from "./ProductRow.module.css";

import { Slider } from "./Slider";

interface Props {
  title: string;
  icon?: ReactNode;
  of: ApiResponse<ECMProduct[]>;
  /** The screen that it stands on, as the events name it. */
  source: string;
  onViewAll: () => void;
  /** Stands in where there are none. Without it, the row goes away. */
  empty?: ReactNode;
}

/** A titled row of products that is loaded when it is looked at. */
export const ProductSlider = observer(function ProductSlider(props: Props) {
  const { title, icon, of: response, source, onViewAll, empty } = props;
  const isEmpty = response.data?.length === 0;
  if (isEmpty && !empty) return null;
  return (
    <Slider title={title} icon={icon} onViewAll={isEmpty ? undefined : onViewAll}>
      <Loaded of={response} loading={<Placeholders />} empty={empty}>
        {products => <ProductRow products={products} source={source} />}
      </Loaded>
    </Slider>
  );
});

function Placeholders() {
  return (
    <ul className={styles.row}>
      {Array.from({ length: 5 }, (_, i) => (
        <li key={i} className={styles.placeholder} />
      ))}
    </ul>
  );
}
