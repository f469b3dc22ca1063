/*
 * Shows one entry of the gallery large and, when there are several, a strip of buttons to choose
 * from. The choice lives in the page: a button passes its index to updateCurrentThumb, and the
 * observer draws again with the new currentThumb. As long as mustConfirm holds for the product,
 * there is neither entry nor strip.
 */
import { CirclePlay } from "lucide-react";
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { AgeProvider } from "~/provider/product/AgeProvider";
import type { ProductProvider } from "~/provider/product/ProductProvider";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { ProductPicture } from "../tile/ProductPicture";
import styles from "./ProductGallery.module.css";
import { ProductVideoPlayer } from "./ProductVideoPlayer";

interface Props {
  page: ProductProvider;
  /** Lies over the pictures of a product that has no frame of its own. */
  frame?: string;
}

/** The pictures and videos of a product, one of them large. What is for adults only shows none until they are told. */
export const ProductGallery = observer(function ProductGallery({ page, frame }: Props) {
  const { shownProduct: product, gallery, currentThumb } = page;
  const isHidden = read(AgeProvider).mustConfirm(product);
  // Also undefined for an empty gallery or an index past its end; ProductPicture then gets no
  // image and has only the product to go by.
  const entry = isHidden ? undefined : gallery[currentThumb];
  // The video's address is the player's key, so another video mounts a fresh player and doesn't
  // inherit a "failed" or "ready" from the one before.
  return (
    <div className={styles.gallery}>
      <div className={styles.large}>
        {entry?.video ? (
          <ProductVideoPlayer key={entry.video} video={entry.video} />
        ) : (
          <ProductPicture product={product} image={entry?.image} frame={frame} />
        )}
      </div>
      {!isHidden && gallery.length > 1 && (
        <div className={styles.strip}>
          {gallery.map(({ image, video }, index) => (
            <button
              key={index}
              type="button"
              aria-label={`${text(video ? "video" : "picture")} ${index + 1}`}
              aria-pressed={index === currentThumb}
              onClick={() => page.updateCurrentThumb(index)}
            >
              <CustomNetworkImage image={image} />
              {video && <CirclePlay className={styles.play} size={32} />}
            </button>
          ))}
        </div>
      )}
    </div>
  );
});
