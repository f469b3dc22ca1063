import { Gift } from "lucide-react";
import type { ReactNode } from "react";
import type { ECMProduct } from "~/model/product/ECMProduct";
import type { Prices } from "../prices";
import { FavoriteHeart } from "./FavoriteHeart";
import { MemberPriceTag } from "./MemberPriceTag";
import styles from "./ProductCard.module.css";
import { ProductName } from "./ProductName";
import { ProductPicture } from "./ProductPicture";
import { ProductPrices } from "./ProductPrices";

interface Props {
  product: ECMProduct;
  /** The screen that it stands on, as the events name it. */
  source: string;
  prices: Prices;
  /** What the shopper saves. */
  saving?: string;
  /** Lies over the picture of a product that has no frame of its own. */
  frame?: string;
  hasHeart?: boolean;
  /** Whether there is little room for its height. */
  isLow?: boolean;
  onPress: () => void;
  /** What stands below the prices. */
  children: ReactNode;
}

/**
 * The white card of a product, which fills its place: the picture, the name and the price. A tap anywhere on it opens
 * the product, but for the buttons on it.
 */
export function ProductCard(props: Props) {
  const { product, source, prices, saving, frame, hasHeart = true, isLow, onPress, children } = props;
  return (
    <article className={isLow ? styles.low : styles.card}>
      <button type="button" className={styles.open} aria-label={product.name} onClick={onPress} />
      <div className={styles.picture}>
        <ProductPicture product={product} frame={frame} />
      </div>
      <MemberPriceTag product={product} />
      <ProductName isLevel>{product.name}</ProductName>
      <ProductPrices prices={prices} isInline={isLow} />
      {children}
      {saving && <span className={styles.saving}>{saving}</span>}
      {hasHeart && (
        <div className={styles.heart}>
          <FavoriteHeart product={product} source={source} />
        </div>
      )}
      {product.gift && <Gift className={styles.gift} size={18} />}
    </article>
  );
}
