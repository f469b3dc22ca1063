import { observer } from "mobx-react-lite";
import type { CSSProperties } from "react";
import { read } from "~/core/read";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { getThumbnail } from "~/model/product/productFacts";
import { AgeProvider } from "~/provider/product/AgeProvider";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { imageAddress } from "~/ui/image/imageAddress";
import { ADULTS_ONLY_PICTURE } from "../age/AgePanel";
import styles from "./ProductPicture.module.css";

interface Props {
  product: ECMProduct;
  /** Another picture of it than the first. */
  image?: string;
  /** Lies over the picture of a product that has no frame of its own. */
  frame?: string;
  alignment?: CSSProperties["objectPosition"];
}

/** A product's picture with its frame. What is for adults only stays hidden until the shopper has said to be one. */
export const ProductPicture = observer(function ProductPicture(props: Props) {
  const { product, image = getThumbnail(product), frame, alignment } = props;
  const isHidden = read(AgeProvider).mustConfirm(product);
  const shownFrame = product.frame || frame;
  return (
    <div className={shownFrame ? styles.framed : styles.picture}>
      {isHidden ? (
        <img className={styles.hidden} src={ADULTS_ONLY_PICTURE} alt="" />
      ) : (
        <CustomNetworkImage image={image} alignment={alignment} />
      )}
      {shownFrame && (
        <div
          className={styles.frame}
          style={{ backgroundImage: `url(${JSON.stringify(imageAddress(shownFrame))})` }}
        />
      )}
    </div>
  );
});
