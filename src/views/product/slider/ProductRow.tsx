/*
 * Lays out a list of products as a row and picks the kind of tile for the whole row:
 * CategoryProductBox when a campaign is given, ECMProductBox otherwise. An empty list gives an
 * empty row, and product ids must be unique within the list, since they are the keys.
 */
import type { CampaignItem } from "~/model/campaign/CampaignItem";
import type { ECMProduct } from "~/model/product/ECMProduct";
import type { StallItem } from "~/model/stall/StallItem";
import { CategoryProductBox } from "../tile/CategoryProductBox";
import { ECMProductBox } from "../tile/ECMProductBox";
import styles from "./ProductRow.module.css";

interface Props {
  products: ECMProduct[];
  /** The screen that it stands on, as the events name it. */
  source: string;
  /**
   * Takes precedence: when it is set, stall and stallFrame are ignored.
   */
  campaign?: CampaignItem;
  /**
   * Its mere presence also marks each tile as coming from a promotion stall, whichever source is
   * named.
   */
  stall?: StallItem;
  stallFrame?: string;
}

/** Products side by side, which a swipe moves. */
export function ProductRow({ products, source, campaign, stall, stallFrame }: Props) {
  return (
    <ul className={styles.row}>
      {products.map(product => (
        <li key={product.id}>
          {campaign ? (
            <CategoryProductBox product={product} source={source} campaign={campaign} />
          ) : (
            <ECMProductBox
              product={product}
              source={source}
              stall={stall}
              stallFrame={stallFrame}
              fromPromotionStall={stall !== undefined}
            />
          )}
        </li>
      ))}
    </ul>
  );
}
