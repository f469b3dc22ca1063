import type { HighLightMessage } from "~/model/campaign/HighLightMessage";
import { Carousel } from "~/ui/Carousel";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import styles from "./HighlightCarousel.module.css";

interface Props {
  label: string;
  banners: HighLightMessage[];
  /** A banner's width divided by its height. */
  ratio: number;
  /** Milliseconds after which the next one comes by itself. */
  interval?: number;
  onTap: (banner: HighLightMessage) => void;
}

/** Banners that the fast delivery points out, one at a time and round and round. */
export function HighlightCarousel({ label, banners, ratio, interval, onTap }: Props) {
  return (
    <Carousel label={label} className={styles.banners} isEndless interval={interval}>
      {banners.map(banner => (
        <button
          key={banner.id}
          type="button"
          className={styles.banner}
          style={{ aspectRatio: ratio }}
          onClick={() => onTap(banner)}
        >
          <CustomNetworkImage image={banner.image} alt={banner.title} fit="cover" />
        </button>
      ))}
    </Carousel>
  );
}
