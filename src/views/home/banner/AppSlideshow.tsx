/*
 * Shows the banners of one position as a carousel. All positions share the list in BannerProvider,
 * so they load and fail together, and each instance picks its own part with `getBanner`. While
 * loading it keeps its room; without banners the position decides whether it vanishes or `Missing`
 * explains why. A tap goes through `open`, which logs it and follows the banner's action.
 */
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { ConnectivityService } from "~/core/ConnectivityService";
import { read } from "~/core/read";
import { wholeNumber } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import { BannerPosition, type HomeBanner } from "~/model/home/HomeBanner";
import { BannerProvider } from "~/provider/home/BannerProvider";
import { Carousel } from "~/ui/Carousel";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { useLoaded } from "~/ui/Loaded";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import { ProcessNavigation } from "~/views/navigation/ProcessNavigation";
import styles from "./AppSlideshow.module.css";

interface Props {
  /** One of `BannerPosition`. */
  position: number;
  /** What assistive technology calls them, where a page has them twice. */
  label?: string;
}

/** The banners of a place, one at a time. */
export const AppSlideshow = observer(function AppSlideshow({ position, label = text("e_promotion") }: Props) {
  const provider = read(BannerProvider);
  // The returned value isn't used, since the banners of this place come from `getBanner` below.
  useLoaded(provider.banners);
  const banners = provider.getBanner(position);
  const hasFailed = provider.banners.status === "error";
  const slides = position === BannerPosition.middle ? styles.wide : styles.slides;
  // Neither banners nor a failure means still loading. The empty box has the same class as the
  // carousel, so the page doesn't jump when the banners arrive.
  if (!banners && !hasFailed) return <div className={slides} />;
  if (!banners?.length) {
    // Between other offers nobody misses them. The head of the home page is never without.
    const { header, checkout } = BannerPosition;
    // With an empty list the header shows `Missing` and the checkout shows nothing; after a
    // failure both show it. The middle place disappears in either case.
    return position === header || (position === checkout && hasFailed) ? <Missing /> : null;
  }
  return (
    <Carousel label={label} className={slides}>
      {banners.map((banner, i) => (
        <button key={banner.id} type="button" className={styles.slide} onClick={() => open(banner, i)}>
          <CustomNetworkImage image={banner.linkImage} alt={banner.name} fit="cover" alignment="bottom" />
        </button>
      ))}
    </Carousel>
  );
});

const Missing = observer(function Missing() {
  const { banners } = read(BannerProvider);
  const { isOffline } = read(ConnectivityService);
  // Being offline comes before a failed request: the keys become `home_banner_offline_title` and
  // `home_banner_offline_desc`, and no retry is offered until the connection is back.
  const reason = isOffline ? "offline" : "empty";
  return (
    <div className={`${styles.slides} ${styles.missing}`}>
      {banners.status === "error" && !isOffline ? (
        <SomethingWentWrong onPress={() => banners.load()} />
      ) : (
        <>
          <b>{text(`home_banner_${reason}_title`)}</b>
          {text(`home_banner_${reason}_desc`)}
        </>
      )}
    </div>
  );
});

function open({ id, name, position, action, value, extraValue }: HomeBanner, place: number): void {
  const isMiddle = position === BannerPosition.middle;
  // The case of the action is ignored, so "linkToGame" counts as well. Compared with undefined
  // below and not by truth, so that a game numbered 0 is logged too.
  const game = action.toLowerCase() === "linktogame" ? wholeNumber(value) : undefined;
  if (game !== undefined && position !== BannerPosition.checkout)
    appAnalytics.logNewEventGame(
      isMiddle ? "click middle banner" : "click banner",
      `${name}.003`,
      game,
      "banner",
    );
  // The place counts from 0 within the banners of this position, not within the whole list.
  appAnalytics.logHomeBannerClick(place);
  // Only the middle place has an event of its own; a banner at the checkout is logged as
  // `click_home_banner`, like one in the header.
  const event = isMiddle ? "click_home_middle_banner" : "click_home_banner";
  appAnalytics.logNewEventSystem("013", event, "home", { id: `${id}`, name });
  void ProcessNavigation.onHandleAction(action, value, { extraValue });
}
