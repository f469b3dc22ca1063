import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import type { ECMProduct } from "~/model/product/ECMProduct";
import styles from "./MemberPriceTag.module.css";

interface Props {
  product: ECMProduct;
  /** Whether it tells how much that is. */
  showPrice?: boolean;
}

/** Tells every shopper that members pay less for a product. */
export function MemberPriceTag({ product, showPrice }: Props) {
  const { activeMemberPrice, memberPrice } = product;
  const isPriceKnown = showPrice && memberPrice >= 1;
  if (activeMemberPrice !== 1 && !isPriceKnown) return null;
  return (
    <span className={styles.tag}>
      {text("product_member_price")} {isPriceKnown && dong(memberPrice)}
    </span>
  );
}
