/*
 * Lists the entries of product.detail as names and values inside a Preview, or draws nothing when
 * there are none. Opening the preview logs an event about the product.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { eventOf } from "~/model/product/productFacts";
import { ServerWords } from "~/ui/ServerWords";
import { Preview } from "./Preview";
import styles from "./ProductInfoTable.module.css";

/** The table of a product's properties. */
export function ProductInfoTable({ product }: { product: ECMProduct }) {
  if (product.detail.length === 0) return null;
  // Preview calls this at each opening, so opening, closing and opening again logs two events.
  const report = () => {
    appAnalytics.logNewEventSystem("010", "view_more_content", "product_detail", eventOf(product));
  };
  // Rows are keyed by index, so two properties of the same name don't clash.
  return (
    <Preview title={text("product_detail_info")} onOpen={report}>
      <table className={styles.table}>
        <tbody>
          {product.detail.map(({ name, value }, row) => (
            <tr key={row}>
              <th scope="row">{name}</th>
              <td>
                <ServerWords>{value}</ServerWords>
              </td>
            </tr>
          ))}
        </tbody>
      </table>
    </Preview>
  );
}
