import { Zap } from "lucide-react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { StallItem } from "~/model/stall/StallItem";
import { navigator } from "~/ui/navigator/Navigator";
import { ProcessNavigation } from "~/views/navigation/ProcessNavigation";
import { linkToEcmCategoryPage } from "../linkToEcmCategoryPage";
import { ProductRow } from "./ProductRow";
import { Slider } from "./Slider";

interface Props {
  stall: StallItem;
  /** Whether it is a counter of the fast delivery. Its name then stands above its products. */
  fromQuickEcommerce?: boolean;
}

/** The products of a stall. */
export function ECMSliderStallProducts({ stall, fromQuickEcommerce }: Props) {
  const name = GlobalConfig.languageCode === "en" ? stall.nameEn : stall.name;
  return (
    <Slider
      title={fromQuickEcommerce ? name : undefined}
      icon={<Zap size={18} />}
      onViewAll={() => (fromQuickEcommerce ? openCounter(stall) : openStall(stall))}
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

const describe = ({ id, name, typeMore, typeMoreId }: StallItem) => {
  return { id, name, view_more_id: typeMoreId, view_more_type: typeMore };
};

function openCounter(stall: StallItem): void {
  appAnalytics.logNewEventSystem("005", "click_qe_stall_view_more", "quick_ecommerce", describe(stall));
  void ProcessNavigation.onHandleAction("linktoquickecomstall", `${stall.id}`);
}

function openStall(stall: StallItem): void {
  appAnalytics.logEventForPromotionStallPage("Promotion_Product_more_click");
  appAnalytics.logNewEventSystem("016", "click_brand_store_vp_view_more", "brand_store", describe(stall));
  const { typeMore, schemes, extraTypeMoreId } = stall;
  if (typeMore === 1) linkToEcmCategoryPage();
  else if (typeMore === 2 && schemes > 0)
    void navigator.push("/stall_detail_view", { stall, schemeActiveId: extraTypeMoreId });
}
