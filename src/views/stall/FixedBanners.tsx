/*
 * Shows the stall provider's fixed banners as a slider and decides where a tap on one leads.
 * LoadedBanners passes the banners on once they are there, and SchemeBanners calls open with the
 * one that was tapped. Each tap is logged twice, under an old and a new kind of event, before its
 * target is looked at.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { StallFixedBanner } from "~/model/stall/StallFixedBanner";
import { StallProvider } from "~/provider/stall/StallProvider";
import { LoadedBanners } from "../home/banner/LoadedBanners";
import { ProcessNavigation } from "../navigation/ProcessNavigation";
import { openBanner, SchemeBanners } from "../product/scheme/SchemeBanners";

const INTERVAL = 5000;

/** The banners above all stalls. */
export function FixedBanners() {
  return (
    <LoadedBanners of={read(StallProvider).fixedBanner}>
      {banners => (
        <SchemeBanners banners={banners} label={text("nav_brand_store")} interval={INTERVAL} onTap={open} />
      )}
    </LoadedBanners>
  );
}

function open(banner: StallFixedBanner): void {
  const { id, name, dateStart, dateEnd, sort, typeClick, value, extraValue } = banner;
  const values = { id, name, start_date: dateStart, end_date: dateEnd, position: sort };
  appAnalytics.logEventForPromotionStallPage("Promotion_Banner_click");
  appAnalytics.logNewEventSystem("013", "click_brand_store_banner_top", "brand_store", values);
  // A banner with "0" or an empty value has no target. The return stands after the logs so that
  // such a tap is still counted.
  if (value === "0" || value === "") return;
  // Types 1 and 4 name a stall or a flash sale and take extraValue along; the others are left to
  // openBanner, which gets the whole banner.
  if (typeClick === 1) void ProcessNavigation.onHandleAction("linktostalldetail", value, { extraValue });
  else if (typeClick === 4)
    void ProcessNavigation.onHandleAction("linktoflashsaledetail", value, { extraValue });
  else openBanner(banner);
}
