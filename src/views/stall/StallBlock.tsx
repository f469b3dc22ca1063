/*
 * Renders one stall as a labelled section with its services, banners and products. Services and
 * products are left out when their lists are empty, so no bare list remains, while the banners are
 * handed to SchemeBanners in either case. A tap on a banner is logged and then leads to the stall
 * itself or to the banner's own target.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import type { BannerScheme } from "~/model/product/Scheme";
import { nameOfStall, type StallItem } from "~/model/stall/StallItem";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { openBanner, SchemeBanners } from "../product/scheme/SchemeBanners";
import { ECMSliderStallProducts } from "../product/slider/ECMSliderStallProducts";
import { openStall } from "./openStall";
import styles from "./StallBlock.module.css";

/** A stall in the list of all: what its maker promises, its banners and some of its products. */
export function StallBlock({ stall }: { stall: StallItem }) {
  const { services, listBanners, products } = stall;
  // The position in the log is the one that SchemeBanners passes along with the banner, not a
  // field of the banner.
  const open = (banner: BannerScheme, position: number) => {
    const { id, name, dateStart, dateEnd, typeClick, value } = banner;
    const values = { id, name, start_date: dateStart, end_date: dateEnd, position };
    appAnalytics.logNewEventSystem("015", "click_brand_store_vendor_page", "brand_store", values);
    // Type 1 means this very stall, so value is not looked at, and openStall does nothing if the
    // stall has no schemes. For other types "0" stands for no target.
    if (typeClick === 1) openStall(stall);
    else if (value !== "0") openBanner(banner);
  };
  return (
    <section aria-label={nameOfStall(stall)}>
      {services.length > 0 && (
        <ul className={styles.services}>
          {services.map(({ id, name, icon }) => (
            <li key={id}>
              <CustomNetworkImage image={icon} width={20} height={20} />
              {name}
            </li>
          ))}
        </ul>
      )}
      <div className={styles.banners}>
        <SchemeBanners banners={listBanners} onTap={open} />
      </div>
      {products.length > 0 && <ECMSliderStallProducts stall={stall} />}
    </section>
  );
}
