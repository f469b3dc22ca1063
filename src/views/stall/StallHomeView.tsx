/*
 * Builds the stall tab: a title, the app bar and, once a store is chosen, one scrolling page with
 * banners, logos, games, vouchers and the paged list of stalls. The parts above the list load and
 * fail on their own, so none of them holds up the stalls. Pulling down runs refresh, which renews
 * banners, logos and stalls together.
 */
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { remoteSwitches } from "~/core/remoteSwitches";
import { text } from "~/locale/AppTranslations";
import { HomePageV2Provider } from "~/provider/home/HomePageV2Provider";
import { StallProvider } from "~/provider/stall/StallProvider";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { LoadMoreIndicator } from "~/ui/list/LoadMoreIndicator";
import { PagedList } from "~/ui/list/PagedList";
import { ScrollView } from "~/ui/list/ScrollView";
import { PageTitle } from "~/ui/PageTitle";
import { FeaturedGames } from "../game/FeaturedGames";
import { AppBarV2 } from "../home/AppBarV2";
import { NoStore } from "../store/NoStore";
import { VoucherSlide } from "../voucher/slide/VoucherSlide";
import { BrandLogos } from "./BrandLogos";
import { FixedBanners } from "./FixedBanners";
import { StallBlock } from "./StallBlock";

/** The stall tab: the makers' shops within the store. */
export const StallHomeView = observer(function StallHomeView() {
  // A storeId of -1 means that no store is chosen. Stalls is not rendered then, so its parts are
  // not either.
  return (
    <>
      <PageTitle>{text("nav_brand_store")}</PageTitle>
      <AppBarV2 screen="brand_store" />
      {GlobalConfig.storeId === -1 ? <NoStore /> : <Stalls />}
    </>
  );
});

const Stalls = observer(function Stalls() {
  // The list and its indicator must share this one source: the indicator tells from it whether
  // more is loading, the end is reached or there is nothing to show.
  const { listStallRepository } = read(StallProvider);
  return (
    <ScrollView isWide onRefresh={refresh}>
      <FixedBanners />
      <BrandLogos />
      <FeaturedGames />
      {remoteSwitches.getDisplayVoucherStatus("orderOnline") && <VoucherSlide place="brand_store" />}
      <PagedList
        source={listStallRepository}
        indicator={
          <LoadMoreIndicator
            source={listStallRepository}
            finishedTextKey="stall_no_more_item_loading"
            empty={<EmptyListUI titleKey="stall_no_item" />}
          />
        }
      >
        {stall => <StallBlock stall={stall} />}
      </PagedList>
    </ScrollView>
  );
});

/** The shopper waits for the stalls only. */
function refresh(): Promise<unknown> {
  // All three loads start at once, but only the promise of the stalls is returned. Slow banners or
  // logos therefore don't prolong the refresh.
  const { fixedBanner, listStallRepository } = read(StallProvider);
  void read(HomePageV2Provider).logoBrandCampaign.load();
  void fixedBanner.load();
  return listStallRepository.refreshInPlace();
}
