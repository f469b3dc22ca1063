/*
 * Shows a campaign's banners as buttons in an endless carousel, and sends a tap to open, which
 * picks the destination from the banner's own data. With no banners it draws nothing, not even an
 * empty carousel.
 */
import { text } from "~/locale/AppTranslations";
import type { BannerScheme } from "~/model/campaign/Scheme";
import { openOutside } from "~/platform/app";
import { Carousel } from "~/ui/Carousel";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { linkToNewsFeed } from "../newsfeed/linkToNewsFeed";
import { linkToEcmCategoryPage } from "../product/linkToEcmCategoryPage";
import styles from "./CampaignBanners.module.css";

/** The banners on top of a campaign. */
export function CampaignBanners({ banners }: { banners: BannerScheme[] }) {
  if (banners.length === 0) return null;
  return (
    <Carousel label={text("e_promotion")} className={styles.banners} isEndless>
      {banners.map(banner => (
        <button key={banner.id} type="button" className={styles.banner} onClick={() => open(banner)}>
          <CustomNetworkImage image={banner.image} alt={banner.name} />
        </button>
      ))}
    </Carousel>
  );
}

function open({ typeClick, value }: BannerScheme): void {
  // The value is compared as a string, so a banner of type 0 with "0" leads nowhere. Type 3
  // ignores the value, and a type that isn't listed here does nothing.
  if (typeClick === 0 && value !== "0") void linkToNewsFeed(value);
  else if (typeClick === 2) openOutside(value);
  else if (typeClick === 3) linkToEcmCategoryPage();
}
