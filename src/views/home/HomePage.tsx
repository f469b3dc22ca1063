/*
 * Draws a bottom bar and one panel for each tab, and shows the panel whose index is `tabIndex`.
 * That index lives in the shared NavigationProvider: the bar, the back handler and the `tab` prop
 * all change it through `switchTo`, and the observer then redraws the panels. A panel is empty
 * until its tab is first chosen; from then on the tab stays mounted, hidden and inert while
 * another is in front.
 */
import { observer } from "mobx-react-lite";
import { type ComponentType, useEffect, useLayoutEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { BuildErrorBoundary } from "~/ui/BuildErrorBoundary";
import { lazyView } from "~/ui/lazyView";
import { useBack } from "~/ui/navigator/entryContext";
import { usePageTitle } from "~/ui/PageTitle";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import { pageId, tabId } from "~/ui/tabs/tabsContext";
import { TabInSight } from "~/ui/useWhenBack";
import { CustomBottomNavigation } from "./CustomBottomNavigation";
import styles from "./HomePage.module.css";
import { HomeViewV2 } from "./HomeViewV2";
import { startHome } from "./startHome";

/** Only the first tab comes with the start. */
const homePageTaps: { titleKey: string; Tab: ComponentType<{ titleKey: string }> }[] = [
  { titleKey: "nav_home", Tab: HomeViewV2 },
  {
    titleKey: "nav_category",
    Tab: lazyView<{ titleKey: string }>(
      async () => (await import("../product/category/CategoryView2")).CategoryView2,
    ),
  },
  {
    titleKey: "nav_brand_store",
    Tab: lazyView<{ titleKey: string }>(async () => (await import("../stall/StallHomeView")).StallHomeView),
  },
  {
    titleKey: "nav_noti",
    Tab: lazyView<{ titleKey: string }>(
      async () => (await import("../notification/NotificationView")).NotificationView,
    ),
  },
  {
    titleKey: "nav_account",
    Tab: lazyView<{ titleKey: string }>(
      async () => (await import("../account/tab/AccountSettingV2")).AccountSettingV2,
    ),
  },
];

/** Whether each tab is being looked at. */
const inSight = homePageTaps.map((_, index) => () => read(NavigationProvider).tabIndex === index);

export interface HomeProps {
  fromView?: string;
  /** The tab to begin with. */
  tab?: number;
}

/** The five-tab shell: where the shopper is when nothing else is open. */
export const HomePage = observer(function HomePage({ fromView, tab = ViewIndex.Home }: HomeProps) {
  const navigation = read(NavigationProvider);
  const { tabIndex } = navigation;
  // A tab is built when it is first looked at, and then keeps its state.
  const [built, setBuilt] = useState(() => new Set([0]));
  // Setting state while drawing makes React draw again at once, before the children. The check
  // ends the loop: with `tabIndex` 2 the set {0} becomes {0, 2}, and the next pass finds 2 in it.
  // A new Set is needed, since React ignores a state that is the same object.
  if (!built.has(tabIndex)) setBuilt(new Set([...built, tabIndex]));

  usePageTitle(text(homePageTaps[tabIndex].titleKey));
  // Before the first frame: the shell before this one may have ended on another tab.
  useLayoutEffect(() => navigation.switchTo(tab), [navigation, tab]);
  // Runs after the first paint, and again if `fromView` changes. `void` drops the promise, because
  // an effect may only return a cleanup function.
  useEffect(() => void startHome(fromView), [fromView]);

  // Going back to the home tab passes through here too, so it is logged in the same way as a tap
  // on the bar.
  const selectTab = (index: number) => {
    navigation.switchTo(index);
    appAnalytics.logClickBottomBarButton(`${index}`);
    appAnalytics.logHomeBottomNavigationClick(index);
  };
  // Reads the index when back is pressed, not the one from the last drawing. On the home tab it
  // changes nothing and answers false; on another tab it goes home and answers true.
  useBack(() => {
    if (navigation.tabIndex === ViewIndex.Home) return false;
    selectTab(ViewIndex.Home);
    return true;
  });

  return (
    <div className={styles.shell}>
      <CustomBottomNavigation onSelect={selectTab} />
      {homePageTaps.map(({ titleKey, Tab }, index) => (
        <div
          key={index}
          role="tabpanel"
          id={pageId("home", index)}
          aria-labelledby={tabId("home", index)}
          className={styles.tab}
          inert={index !== tabIndex}
          data-hidden={index !== tabIndex || undefined}
        >
          {built.has(index) && (
            <TabInSight value={inSight[index]}>
              <BuildErrorBoundary failed={drawAgain => <SomethingWentWrong onPress={drawAgain} />}>
                <Tab titleKey={titleKey} />
              </BuildErrorBoundary>
            </TabInSight>
          )}
        </div>
      ))}
    </div>
  );
});
