/*
 * Draws the shop of the fast delivery, or a notice in its place when the current store takes no
 * online orders. The zone held by QuickEcommerceProvider decides the rest: the shop is drawn once
 * the zone has loaded and is available, and an effect closes the page and explains the distance
 * when it is not. Banners and counters come from that same provider, while the endless list at the
 * foot has a source of its own.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { remoteSwitches } from "~/core/remoteSwitches";
import { text } from "~/locale/AppTranslations";
import type { HighLightMessage } from "~/model/campaign/HighLightMessage";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { ECMLoadMoreProduct } from "~/provider/product/ECMLoadMoreProduct";
import { QuickEcommerceProvider, type Zone } from "~/provider/quick-commerce/QuickEcommerceProvider";
import { ListStore } from "~/provider/store/ListStore";
import { AppBar } from "~/ui/AppBar";
import { BackButton } from "~/ui/BackButton";
import { Loaded, useLoaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import { useClose } from "~/ui/navigator/entryContext";
import { PageTitle } from "~/ui/PageTitle";
import { ComingSoon } from "../cart/ComingSoon";
import { AppBarV2 } from "../home/AppBarV2";
import { LoadedBanners } from "../home/banner/LoadedBanners";
import { ProcessNavigation } from "../navigation/ProcessNavigation";
import { EndlessProducts } from "../product/list/EndlessProducts";
import { ECMSliderStallProducts } from "../product/slider/ECMSliderStallProducts";
import { VoucherSlide } from "../voucher/slide/VoucherSlide";
import { DeliveryAddress } from "./DeliveryAddress";
import { explainDistance } from "./explainDistance";
import { HighlightCarousel } from "./HighlightCarousel";
import { QuickCategories } from "./QuickCategories";
import { QuickCollections } from "./QuickCollections";
import { QuickPromotions } from "./QuickPromotions";

const SCREEN = "quick_ecommerce";
const INTERVAL = 5000;

/** The home page of the fast delivery, a shop of its own within that of the store. */
export const QuickEcommerce = observer(function QuickEcommerce() {
  const { zone } = read(QuickEcommerceProvider);
  // Stands above the early return, since React needs the same hooks in the same order on each
  // render.
  useLeaveOutside(zone.data);
  if (!read(ListStore).enableOrderOnline())
    return (
      <>
        <AppBar title={text("e_instant_delivery_title")} />
        <ComingSoon />
      </>
    );
  // The bar with the address and the back button stands outside Loaded, so it is there while the
  // zone is still loading. An unavailable zone draws nothing below it, and the effect closes the
  // page.
  return (
    <>
      <PageTitle>{text("e_instant_delivery_title")}</PageTitle>
      <AppBarV2 screen={SCREEN} place={<DeliveryAddress />} start={<BackButton />} />
      <Loaded of={zone}>{({ availableQEZone }) => availableQEZone && <Shop />}</Loaded>
    </>
  );
});

/** The shopper may have gone to a store that doesn't deliver fast to them. */
function useLeaveOutside(zone: Zone | undefined): void {
  const leave = useClose();
  useEffect(() => {
    // Without a zone there is no verdict yet, so the page stays open. Only a zone that says it is
    // unavailable closes it.
    if (!zone || zone.availableQEZone) return;
    leave();
    void explainDistance(zone);
  }, [zone]);
}

/**
 * Mounted only for an available zone, so its hooks don't run for a shopper who is out of reach.
 */
const Shop = observer(function Shop() {
  const provider = read(QuickEcommerceProvider);
  // Some products can be had only while the store delivers fast.
  useLoaded(read(ECMTimeProvider).hourDeliveryInf);
  return (
    <ScrollView isWide onRefresh={() => provider.reloadQuickEcommerceBanner()}>
      <LoadedBanners of={provider.topBanner}>
        {banners => (
          <HighlightCarousel
            label={text("e_instant_delivery_title")}
            banners={banners}
            ratio={1000 / 468}
            interval={INTERVAL}
            onTap={open}
          />
        )}
      </LoadedBanners>
      <QuickCategories />
      {remoteSwitches.getDisplayVoucherStatus("home") && <VoucherSlide place={SCREEN} />}
      <QuickCollections />
      <QuickPromotions />
      <Counters />
      <AllProducts key={GlobalConfig.storeId} />
    </ScrollView>
  );
});

const Counters = observer(function Counters() {
  // Counts as an empty list until there are stalls, so no counter is drawn before then.
  const stalls = useLoaded(read(QuickEcommerceProvider).listStall) ?? [];
  // A stall needs display 1, layout 1 and at least one product. One with display 1 and layout 2 is
  // left out, and so is one whose list of products is empty.
  return stalls
    .filter(({ display, layout, products }) => display === 1 && layout === 1 && products.length > 0)
    .map(stall => <ECMSliderStallProducts key={stall.id} stall={stall} fromQuickEcommerce />);
});

function AllProducts() {
  // The initializer runs once per mount, so the source and what it has fetched outlive a new
  // render. Shop uses the store's id as the key, so a change of store mounts this anew with a
  // fresh source.
  const [source] = useState(() => new ECMLoadMoreProduct({}, { list: "quickCommerce" }));
  return (
    <EndlessProducts title={text("qe_all_product_title")} source={source} screen={SCREEN} hasSilentEnd />
  );
}

function open({ id, ctaName, dateFrom, dateTo, sort, linkto, value, extraValue }: HighLightMessage): void {
  // Here the name is ctaName and sort goes along as the position. The promotions log their title
  // instead, and no position.
  const values = { id, name: ctaName, start_date: dateFrom, end_date: dateTo, position: sort };
  appAnalytics.logNewEventSystem("025", "click_qe_banner_top", SCREEN, values);
  void ProcessNavigation.onHandleAction(linkto, value, { extraValue });
}
