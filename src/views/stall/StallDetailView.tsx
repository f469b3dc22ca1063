/*
 * Shows a stall through the general SchemePage, to which it gives the stall's products, event
 * names and vendor fields. SchemePage asks for products by scheme and page, and the stall's id is
 * added here.
 */
import { useEffect } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { nameOfStall, type StallItem } from "~/model/stall/StallItem";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { SchemePage } from "../product/scheme/SchemePage";

interface Props {
  stall: StallItem;
  /** The scheme to begin with; 0 for the first. */
  schemeActiveId?: number;
}

/** The page of a stall. */
export function StallDetailView({ stall, schemeActiveId = 0 }: Props) {
  const { id, name } = stall;
  // Logs the visit after the first render and again only if the name changes, not on each render.
  // The log gets the plain name, whereas the page is headed by what nameOfStall returns.
  useEffect(() => {
    appAnalytics.logEventStallLandingPage("Landing_view", { ncc: name });
    appAnalytics.logCategoryListView();
  }, [name]);
  return (
    <SchemePage
      of={{ ...stall, name: nameOfStall(stall) }}
      schemeActiveId={schemeActiveId}
      fetchProducts={(schemeId, page) => ECMCategoryRepository.fetchStallProductList(schemeId, id, page)}
      screen="vendor_page"
      tabEvent="click_tab_vendor"
      owner={{ vendor_id: id, vendor_name: name }}
      onBannerTap={() => appAnalytics.logEventForPromotionStallPage("Landing_Banner_click")}
      stall={stall}
    />
  );
}
