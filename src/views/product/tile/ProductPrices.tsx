import { dong } from "~/locale/format";
import type { Prices } from "../prices";
import styles from "./ProductPrices.module.css";

interface Props {
  prices: Prices;
  /** What the shopper saves, where nothing else tells it. */
  saving?: string;
  /** Whether both stand in one line. */
  isInline?: boolean;
}

/** What a product costs, and what it did or does for others. */
export function ProductPrices({ prices: { now, before }, saving, isInline }: Props) {
  return (
    <div className={isInline ? styles.inline : styles.stacked}>
      <span className={styles.price}>{now}</span>
      {before !== undefined && (
        <span className={styles.before}>
          <s>{dong(before)}</s>
          {saving && <b>{saving}</b>}
        </span>
      )}
    </div>
  );
}
