/*
 * Stacks the sections of the home tab and passes them little more than a position or the name of
 * the screen; what they show they get elsewhere. Vouchers and catalogues appear only if their
 * remote switch is on, the others are placed regardless. The recommendations belong last, since
 * their list can load more and would push down whatever stood below it.
 */
import { observer } from "mobx-react-lite";
import { remoteSwitches } from "~/core/remoteSwitches";
import { BannerPosition } from "~/model/home/HomeBanner";
import { Apart } from "~/ui/BuildErrorBoundary";
import { CatalogSlide } from "../leaflet/CatalogSlide";
import { ExtraSliders } from "../product/slider/ExtraSliders";
import { FlashSaleSliders } from "../product/slider/FlashSaleSliders";
import { MemberPriceSlider } from "../product/slider/MemberPriceSlider";
import { VoucherSlide } from "../voucher/slide/VoucherSlide";
import { AppSlideshow } from "./banner/AppSlideshow";
import { CampaignList } from "./campaign/CampaignList";
import { HighlightTiles } from "./campaign/HighlightTiles";
import { StickCampaigns } from "./campaign/StickCampaigns";
import { Recommendations } from "./Recommendations";

/** What the shop offers on the home tab below its shortcuts, in this order. */
export const HomeSections = observer(function HomeSections() {
  // The switches are read while drawing, inside `observer`, so a change of an observable switch
  // redraws the sections without a reload.
  return (
    <Apart>
      <HighlightTiles />
      <AppSlideshow position={BannerPosition.middle} />
      {remoteSwitches.getDisplayVoucherStatus("home") && <VoucherSlide place="home" />}
      <StickCampaigns />
      <MemberPriceSlider source="home" />
      <FlashSaleSliders />
      <CampaignList />
      {remoteSwitches.enableCatalog && <CatalogSlide />}
      <ExtraSliders />
      <Recommendations />
    </Apart>
  );
});
