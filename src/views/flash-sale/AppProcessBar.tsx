import { text, textFormat } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import styles from "./AppProcessBar.module.css";

/** Whether nothing of a product of a flash sale is left. */
export const isSoldOut = ({ stock }: ECMProduct) => stock < 1;

interface Props {
  product: ECMProduct;
  /** The key of what a sold-out product says. */
  outOfStockLabel: string;
}

/** How much of a product of a flash sale is sold. */
export function AppProcessBar({ product, outOfStockLabel }: Props) {
  const { stock, stockOld } = product;
  if (isSoldOut(product)) return <span className={styles.soldOut}>{text(outOfStockLabel)}</span>;
  const sold = Math.max(0, stockOld - stock);
  return (
    <span className={styles.bar}>
      <span style={{ width: `${stockOld > 0 ? (sold / stockOld) * 100 : 0}%` }} />
      <b>
        {sold > 0
          ? textFormat("e_flash_sale_product_status_2", [sold])
          : text("e_flash_sale_product_status_1")}
      </b>
    </span>
  );
}
