import { text } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import styles from "./MemberPriceTag.module.css";

/** Tells every shopper that members pay less for a product. */
export function MemberPriceTag({ product }: { product: ECMProduct }) {
  return (
    product.activeMemberPrice === 1 && <span className={styles.tag}>{text("product_member_price")}</span>
  );
}
