/*
 * Shows the bottom banners of the fast delivery as a carousel under a heading. A placeholder holds
 * the room while they load, but an empty or failed response leaves nothing behind, so the shop
 * around it carries on without this strip. A tap is logged and then handed to ProcessNavigation.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import type { HighLightMessage } from "~/model/campaign/HighLightMessage";
import { titleOf } from "~/model/start/appInfoParts";
import { QuickEcommerceProvider } from "~/provider/quick-commerce/QuickEcommerceProvider";
import { Loaded } from "~/ui/Loaded";
import { StripHead } from "~/ui/StripHead";
import { ProcessNavigation } from "../navigation/ProcessNavigation";
import { HighlightCarousel } from "./HighlightCarousel";
import styles from "./QuickEcommerce.module.css";

/** The promotions of the fast delivery. */
export function QuickPromotions() {
  return (
    <Loaded
      of={read(QuickEcommerceProvider).bottomBanner}
      loading={<div className={styles.place} />}
      empty={null}
      failed={null}
    >
      {banners => {
        // Without appInfo there is no title to take, yet the banners are shown all the same.
        const { appInfo } = GlobalConfig;
        const title = appInfo ? titleOf(appInfo.qePromotionBanner) : "";
        return (
          <section className={styles.section}>
            <StripHead title={title} />
            <div className={styles.promotions}>
              <HighlightCarousel label={title} banners={banners} ratio={3.3} onTap={open} />
            </div>
          </section>
        );
      }}
    </Loaded>
  );
}

function open({ id, title, dateFrom, dateTo, linkto, value, extraValue }: HighLightMessage): void {
  const values = { id, name: title, start_date: dateFrom, end_date: dateTo };
  // Logged before the navigation starts, and neither waits for the other's outcome.
  appAnalytics.logNewEventSystem("028", "click_banner_bottom_qe", "quick_ecommerce", values);
  void ProcessNavigation.onHandleAction(linkto, value, { extraValue });
}
