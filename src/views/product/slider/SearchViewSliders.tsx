/*
 * Stacks the member price slider and three configured product sliders, all under the source
 * "search_page". Each of the three pairs a title from the configuration with a response from
 * ECMProductProvider, and their "view all" opens the category page without a filter.
 * MemberPriceSlider checks its own switch, so it can be absent while the others show.
 */
import { Zap } from "lucide-react";
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { titleOf } from "~/model/start/appInfoParts";
import { ECMProductProvider } from "~/provider/product/ECMProductProvider";
import { ListStore } from "~/provider/store/ListStore";
import { linkToEcmCategoryPage } from "../linkToEcmCategoryPage";
import { MemberPriceSlider } from "./MemberPriceSlider";
import { ProductSlider } from "./ProductSlider";

/** What the search page offers before anything is searched for, where the store sells online. */
export const SearchViewSliders = observer(function SearchViewSliders() {
  const { appInfo } = GlobalConfig;
  const { searchViewProducts, searchViewProducts2, searchViewProducts3 } = read(ECMProductProvider);
  // Also guards the titles below, which are read straight from appInfo.
  if (!appInfo || !read(ListStore).enableOrderOnline()) return null;
  // Pairs by position: a title and its response must stay in the same entry. The index is the key,
  // which works because the list has a fixed length and order.
  const sliders = [
    { title: appInfo.cateSearchView, of: searchViewProducts },
    { title: appInfo.cateSearchView2, of: searchViewProducts2 },
    { title: appInfo.cateSearchView3, of: searchViewProducts3 },
  ];
  return (
    <>
      <MemberPriceSlider source="search_page" />
      {sliders.map(({ title, of }, i) => (
        <ProductSlider
          key={i}
          title={titleOf(title)}
          icon={<Zap size={18} />}
          of={of}
          source="search_page"
          onViewAll={() => linkToEcmCategoryPage()}
        />
      ))}
    </>
  );
});
