/*
 * Shows whether a product is among the favourites and switches that on a tap. The component keeps
 * no state of its own: it asks FavoriteProvider while rendering, so hearts for the same product
 * read the same list.
 */
import { Heart } from "lucide-react";
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { eventOf } from "~/model/product/productFacts";
import { FavoriteProvider } from "~/provider/product/FavoriteProvider";
import styles from "./FavoriteHeart.module.css";

interface Props {
  product: ECMProduct;
  /** The screen that it stands on, as the events name it. */
  source: string;
}

/** Marks a product as a favourite, or no longer. */
export const FavoriteHeart = observer(function FavoriteHeart({ product, source }: Props) {
  const favorites = read(FavoriteProvider);
  // Favourites are looked up, added and removed by barcode, not by product id.
  const isFavorite = favorites.isInFavoriteList(product.barcode);
  const toggle = () => {
    // Removing ends here and logs nothing; the events below are for adding only.
    if (isFavorite) return void favorites.removeFromFavoriteList(product.barcode);
    // Both events go out before the product is added and don't wait for the result, so they count
    // taps and not successful additions.
    appAnalytics.moEngageEventAddToWishList(product);
    appAnalytics.logNewEventSystem("005", "add_to_favorite", source, eventOf(product));
    void favorites.addToFavoriteList(product.barcode);
  };
  return (
    <button
      type="button"
      className={isFavorite ? styles.marked : styles.heart}
      aria-label={text("acc_setting_favorite_product")}
      aria-pressed={isFavorite}
      onClick={toggle}
    >
      <Heart size={18} />
    </button>
  );
});
