import { text } from "~/locale/AppTranslations";
import type { BannerScheme } from "~/model/product/Scheme";
import { Carousel } from "~/ui/Carousel";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { linkToWebBrowser } from "~/views/navigation/simpleTargets";
import { linkToNewsFeed } from "~/views/newsfeed/linkToNewsFeed";
import { linkToEcmCategoryPage } from "../linkToEcmCategoryPage";
import styles from "./SchemeBanners.module.css";

interface Props<B> {
  banners: B[];
  /** What assistive technology calls them, where a page has several such rows. */
  label?: string;
  /** Milliseconds after which the next one comes by itself. */
  interval?: number;
  onTap?: (banner: B, index: number) => void;
}

/** The banners of a campaign or of stalls, one at a time and round and round. */
export function SchemeBanners<B extends BannerScheme>(props: Props<B>) {
  const { banners, label = text("e_promotion"), interval, onTap = openBanner } = props;
  if (banners.length === 0) return null;
  return (
    <Carousel label={label} className={styles.banners} isEndless interval={interval}>
      {banners.map((banner, index) => (
        <button key={banner.id} type="button" className={styles.banner} onClick={() => onTap(banner, index)}>
          <CustomNetworkImage image={banner.image} alt={banner.name} />
        </button>
      ))}
    </Carousel>
  );
}

export function openBanner({ typeClick, value }: BannerScheme): void {
  if (typeClick === 0 && value !== "0") void linkToNewsFeed(value);
  else if (typeClick === 2) linkToWebBrowser(value);
  else if (typeClick === 3) void linkToEcmCategoryPage();
}
