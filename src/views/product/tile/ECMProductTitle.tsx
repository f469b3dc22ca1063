import { PackageX, Sparkles, X } from "lucide-react";
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { remoteSwitches } from "~/core/remoteSwitches";
import { text } from "~/locale/AppTranslations";
import { type FlashSaleScheme, RUNNING } from "~/model/flash-sale/FlashSaleScheme";
import type { ECMProduct } from "~/model/product/ECMProduct";
import type { StallItem } from "~/model/stall/StallItem";
import { FavoriteProvider } from "~/provider/product/FavoriteProvider";
import { ECMAddButton } from "~/views/cart/ECMAddButton";
import { EcmListGiftProduct } from "~/views/cart/EcmListGiftProduct";
import { FlashSaleAddButton } from "~/views/cart/FlashSaleAddButton";
import { AppProcessBar, isSoldOut } from "~/views/flash-sale/AppProcessBar";
import { openProduct } from "../openProduct";
import { saleSavingOf, sheetPrices, tilePrices } from "../prices";
import { DeliveryBadge } from "./DeliveryBadge";
import styles from "./ECMProductTitle.module.css";
import { FavoriteHeart } from "./FavoriteHeart";
import { MemberPriceTag } from "./MemberPriceTag";
import { ProductName } from "./ProductName";
import { ProductPicture } from "./ProductPicture";
import { ProductPrices } from "./ProductPrices";

interface Props {
  product: ECMProduct;
  /** The screen that it stands on, as the events name it. */
  source: string;
  /** Whether a sponsored product stands out. */
  highlightSponsor?: boolean;
  /** Whether it stands among the favourites, where it needs no heart. */
  isFavoriteList?: boolean;
  /** Whether it can be taken out of the favourites. */
  isEditing?: boolean;
  /** Whether it is marked when it comes within the hour. */
  hasDeliveryBadge?: boolean;
  /** The stall on whose page it stands. */
  stall?: StallItem;
  /** The time slot of the flash sale in which it stands there. */
  slot?: FlashSaleScheme;
  /** What opens its page, where a tile knows too little of the product. */
  onPress?: () => void;
}

/** A product in a list. */
export const ECMProductTitle = observer(function ECMProductTitle(props: Props) {
  const { product, source, highlightSponsor, isFavoriteList, isEditing, stall, slot, onPress } = props;
  const { hasDeliveryBadge } = props;
  const saving = slot && saleSavingOf(product, slot);
  const isSponsored = highlightSponsor && product.productSponsor;
  return (
    <article className={isSponsored ? styles.sponsored : styles.row}>
      <button
        type="button"
        className={styles.open}
        aria-label={product.name}
        onClick={onPress ?? (() => openProduct(product, { source }))}
      />
      <div className={styles.picture}>
        <ProductPicture product={product} frame={stall?.frame} alignment={remoteSwitches.productAlign} />
        {isSponsored && <Sparkles className={styles.sparkle} size={20} />}
      </div>
      <div className={styles.detail}>
        <div className={styles.head}>
          <ProductName isBold={isSponsored}>{product.name}</ProductName>
          {hasDeliveryBadge && <DeliveryBadge product={product} />}
          {!isFavoriteList && (
            <div className={styles.heart}>
              <FavoriteHeart product={product} source={source} />
            </div>
          )}
        </div>
        {product.shortDetailNote && <p className={styles.note}>{product.shortDetailNote}</p>}
        {/* What has no price can't be bought. */}
        {product.price > 0 && (
          <div className={styles.bottom}>
            <div className={styles.prices}>
              <ProductPrices
                prices={slot ? sheetPrices(product, slot) : tilePrices(product)}
                saving={saving}
              />
              <MemberPriceTag product={product} />
            </div>
            {!slot && <ECMAddButton product={product} source={source} stall={stall} />}
            {slot?.type === RUNNING &&
              (isSoldOut(product) ? (
                <PackageX className={styles.soldOut} size={32} />
              ) : (
                <FlashSaleAddButton product={product} scheme={slot} />
              ))}
          </div>
        )}
        {slot?.type === RUNNING && <AppProcessBar product={product} outOfStockLabel={slot.outOfStockLabel} />}
      </div>
      {product.gift && (
        <div className={styles.gifts}>
          <EcmListGiftProduct product={product} showCondition showAddButton />
        </div>
      )}
      {isEditing && (
        <button
          type="button"
          className={styles.remove}
          aria-label={text("delete")}
          onClick={() => read(FavoriteProvider).removeFromFavoriteList(product.barcode)}
        >
          <X size={16} />
        </button>
      )}
    </article>
  );
});
