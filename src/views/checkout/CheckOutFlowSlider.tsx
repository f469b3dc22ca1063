/*
 * Shows the slideshow of the checkout's banner position under the label its caller gives, and
 * renders nothing while the remote switch enableOrderOnlineBanner is off.
 */
import { observer } from "mobx-react-lite";
import { remoteSwitches } from "~/core/remoteSwitches";
import { BannerPosition } from "~/model/home/HomeBanner";
import { AppSlideshow } from "~/views/home/banner/AppSlideshow";

/** The banners that a store shows while somebody orders. */
export const CheckOutFlowSlider = observer(function CheckOutFlowSlider({ label }: { label: string }) {
  return (
    remoteSwitches.enableOrderOnlineBanner && (
      <AppSlideshow position={BannerPosition.checkout} label={label} />
    )
  );
});
