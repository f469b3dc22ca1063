/*
 * Renders up to three product sliders in a fixed order, each behind its own flag in
 * extraSliderProduct, which must be exactly 1. The responses come from the shared
 * ECMProductProvider and are handed on as they are, so loading and empty rows are left to
 * ProductSlider. Without the configuration or online ordering nothing is rendered at all.
 */
import { Zap } from "lucide-react";
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { titleOf } from "~/model/start/appInfoParts";
import { ECMProductProvider } from "~/provider/product/ECMProductProvider";
import { ListStore } from "~/provider/store/ListStore";
import { linkToEcmCategoryPage } from "../linkToEcmCategoryPage";
import { ProductSlider } from "./ProductSlider";

/** The rows of products at the end of the home page, where the store sells online and the remote configuration shows them. */
export const ExtraSliders = observer(function ExtraSliders() {
  const { appInfo } = GlobalConfig;
  const { tetPackageProducts, promotionProducts, bestsellProducts } = read(ECMProductProvider);
  // Has to come before the next line, which takes fields out of appInfo and would throw without
  // it.
  if (!appInfo || !read(ListStore).enableOrderOnline()) return null;
  const { extraSliderProduct, catePackageCampaign } = appInfo;

  // Serves the promotion and bestseller rows. The event gets the title as the shopper reads it, so
  // it varies with the language, while filterBy stays the same in each. The first slider doesn't
  // use this: it opens the category page unfiltered and logs nothing here.
  const show = (title: string, filterBy: "promotion" | "best_seller") => {
    appAnalytics.logOrderOnlineViewCategory(title);
    void linkToEcmCategoryPage({ filterBy });
  };
  // Held in a constant because the heading and the logged title must be the same text.
  const promotion = text("e_promotion");
  const bestSell = text("e_best_sell");
  return (
    <>
      {extraSliderProduct.extra2 === 1 && (
        <ProductSlider
          title={titleOf(catePackageCampaign)}
          icon={<Zap size={18} />}
          of={tetPackageProducts}
          source="home"
          onViewAll={() => linkToEcmCategoryPage()}
        />
      )}
      {extraSliderProduct.promotion === 1 && (
        <ProductSlider
          title={promotion}
          of={promotionProducts}
          source="home"
          onViewAll={() => show(promotion, "promotion")}
        />
      )}
      {extraSliderProduct.bestSale === 1 && (
        <ProductSlider
          title={bestSell}
          of={bestsellProducts}
          source="home"
          onViewAll={() => show(bestSell, "best_seller")}
        />
      )}
    </>
  );
});
