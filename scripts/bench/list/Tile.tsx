/*
 * Draws a product as a tile whose member label, discount badge and gift sign appear only when the
 * product has them. The hearts share one observable set of product ids: a tap adds or removes an
 * id, and MobX redraws the hearts that asked for it.
 */
import { Gift, Heart, ShoppingCart } from "lucide-react";
import { observable } from "mobx";
import { observer } from "mobx-react-lite";
import { FittedText } from "~/ui/FittedText";
import { KeptImage } from "~/ui/image/KeptImage";
import type { Product } from "./Product";
import styles from "./Tile.module.css";

/**
 * Lives in the module, so a heart keeps its state when its tile is unmounted and drawn again.
 */
const favourites = observable.set<number>([2, 3, 5, 7]);

/** As much to draw as the tile of a shop's product: what it is, its prices and labels, a heart and a button. */
export const Tile = observer(function Tile({ product }: { product: Product }) {
  // An old price of 15,000 beside a price of 12,000 gives the badge -20.0%. Without an old price
  // its line holds a no-break space, which keeps the line's height.
  const { name, price, oldPrice, picture } = product;
  return (
    <article className={styles.tile}>
      <div className={styles.picture}>
        <KeptImage address={picture} alt="" style={{ width: "100%", height: "100%", objectFit: "contain" }} />
      </div>
      {product.hasMemberPrice && (
        <p className={styles.member}>
          <FittedText>Giá thành viên thân thiết</FittedText>
        </p>
      )}
      <h3 className={styles.name}>{name}</h3>
      <p className={styles.price}>{formatPrice(price)}</p>
      <p className={styles.old}>{oldPrice ? formatPrice(oldPrice) : "\u00a0"}</p>
      <button type="button" className={styles.add}>
        <ShoppingCart size={16} />
        Thêm vào giỏ
      </button>
      {oldPrice && (
        <span className={styles.badge}>
          <FittedText>{`-${(100 - (100 * price) / oldPrice).toFixed(1)}%`}</FittedText>
        </span>
      )}
      <FavouriteButton id={product.id} />
      {product.hasGift && <Gift size={22} className={styles.gift} />}
    </article>
  );
});

const FavouriteButton = observer(function FavouriteButton({ id }: { id: number }) {
  const isFavourite = favourites.has(id);
  return (
    <button
      type="button"
      className={styles.heart}
      aria-label="Yêu thích"
      aria-pressed={isFavourite}
      onClick={() => (isFavourite ? favourites.delete(id) : favourites.add(id))}
    >
      <Heart size={18} fill={isFavourite ? "currentcolor" : "none"} />
    </button>
  );
});

/**
 * Sets a comma wherever a multiple of three digits is left: 1234567 becomes 1,234,567đ. The \B
 * keeps one from the front of 123456.
 */
const formatPrice = (price: number) => `${Math.round(price)}`.replace(/\B(?=(\d{3})+$)/g, ",").concat("đ");
