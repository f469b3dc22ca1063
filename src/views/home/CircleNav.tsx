import { observer } from "mobx-react-lite";
import type { UIEvent } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import type { CircleNavItem } from "~/model/home/CircleNavItem";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { Dots } from "~/ui/Dots";
import { FittedText } from "~/ui/FittedText";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { useLoaded } from "~/ui/Loaded";
import { ProcessNavigation } from "../navigation/ProcessNavigation";
import styles from "./CircleNav.module.css";

const PER_PAGE = 8;

/** The strip of shortcuts, in two rows that scroll sideways. */
export const CircleNav = observer(function CircleNav() {
  const navigation = read(NavigationProvider);
  const items = useLoaded(navigation.circleNavItems) ?? [];
  const { circleHomeIndexBtn: current } = navigation;
  if (items.length === 0) return null;

  const pages = Math.ceil(items.length / PER_PAGE);
  const followScroll = ({ currentTarget: strip }: UIEvent) => {
    const page = strip.scrollLeft >= (strip.scrollWidth - strip.clientWidth) / 2 ? 1 : 0;
    if (pages > 1 && page !== current) navigation.updateCircleHomeIndexBtn(page);
  };
  return (
    <>
      <div className={styles.strip} data-one-size onScroll={followScroll}>
        {items.map(item => (
          <button type="button" key={item.id} className={styles.item} onClick={() => open(item)}>
            <span className={styles.picture}>
              <CustomNetworkImage image={item.image} />
            </span>
            <span className={styles.name}>
              <FittedText wraps>{GlobalConfig.languageCode === "en" ? item.nameEn : item.nameVi}</FittedText>
            </span>
          </button>
        ))}
      </div>
      {pages > 1 && <Dots count={pages} current={current} className={styles.dots} />}
    </>
  );
});

function open(item: CircleNavItem): void {
  appAnalytics.logCircleNav(item.trackingId);
  appAnalytics.logNewEventSystem("014", "click_home_tab_cirle", "home", {
    id: item.id,
    name: item.nameEn,
    tracking_id: item.trackingId,
  });
  if (item.linkto && item.value) {
    void ProcessNavigation.onHandleAction(item.linkto, item.value, { extraValue: item.extraValue });
  }
}
