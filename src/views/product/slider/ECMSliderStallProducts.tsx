/*
 * Puts a stall's products under the stall's name and picks the rest by one flag: with
 * fromQuickEcommerce the strip gets an icon, its own event source and a way to the counter,
 * without it the events and targets of a brand stall. Both ways log first and navigate afterwards.
 */
import { Zap } from "lucide-react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { nameOfStall, type StallItem } from "~/model/stall/StallItem";
import { ProcessNavigation } from "~/views/navigation/ProcessNavigation";
import { openStall } from "~/views/stall/openStall";
import { linkToEcmCategoryPage } from "../linkToEcmCategoryPage";
import { ProductRow } from "./ProductRow";
import { Slider } from "./Slider";

interface Props {
  stall: StallItem;
  /** Whether it is a counter of the fast delivery. */
  fromQuickEcommerce?: boolean;
}

/** The products of a stall. */
export function ECMSliderStallProducts({ stall, fromQuickEcommerce }: Props) {
  return (
    <Slider
      title={nameOfStall(stall)}
      icon={fromQuickEcommerce && <Zap size={18} />}
      onViewAll={() => (fromQuickEcommerce ? openCounter(stall) : viewAll(stall))}
    >
      <ProductRow
        products={stall.products}
        source={fromQuickEcommerce ? "quick_ecommerce" : "brand_store"}
        stall={stall}
        stallFrame={stall.frame}
      />
    </Slider>
  );
}

/**
 * Keeps the two "view more" events in the same shape, with four fields of the stall and not its
 * products.
 */
const describe = ({ id, name, typeMore, typeMoreId }: StallItem) => {
  return { id, name, view_more_id: typeMoreId, view_more_type: typeMore };
};

function openCounter(stall: StallItem): void {
  appAnalytics.logNewEventSystem("005", "click_qe_stall_view_more", "quick_ecommerce", describe(stall));
  void ProcessNavigation.onHandleAction("linktoquickecomstall", `${stall.id}`);
}

/**
 * Both events are logged whatever typeMore is. Then 1 opens the category page and 2 opens the
 * stall with its extraTypeMoreId; with any other value, such as 0, the tap opens nothing.
 */
function viewAll(stall: StallItem): void {
  appAnalytics.logEventForPromotionStallPage("Promotion_Product_more_click");
  appAnalytics.logNewEventSystem("016", "click_brand_store_vp_view_more", "brand_store", describe(stall));
  if (stall.typeMore === 1) void linkToEcmCategoryPage();
  else if (stall.typeMore === 2) openStall(stall, stall.extraTypeMoreId);
}
