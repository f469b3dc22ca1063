/*
 * Shows the given images in one carousel, in the order of the list. Each string is also the key of
 * its slide.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { Carousel } from "~/ui/Carousel";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import styles from "./BusinessBanners.module.css";

/** What a business has of telling the shop about itself. */
export const BusinessBanners = observer(function BusinessBanners({ banners }: { banners: string[] }) {
  // An empty list would still draw the carousel, so BusinessFields checks the length first.
  return (
    <Carousel label={text("business_pro")} className={styles.banners}>
      {banners.map(banner => (
        <CustomNetworkImage key={banner} image={banner} fit="cover" />
      ))}
    </Carousel>
  );
});
