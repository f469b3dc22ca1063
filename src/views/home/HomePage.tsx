import { observer } from "mobx-react-lite";
import { type ComponentType, useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { useBack } from "~/ui/navigator/entryContext";
import { MissingPage } from "~/views/MissingPage";
import { CustomBottomNavigation } from "./CustomBottomNavigation";
import styles from "./HomePage.module.css";
import { HomeViewV2 } from "./HomeViewV2";
import { startHome } from "./startHome";

const homePageTaps: ComponentType[] = [
  HomeViewV2,
  () => <MissingPage name="/category" />,
  () => <MissingPage name="/stall" />,
  () => <MissingPage name="/notification" />,
  () => <MissingPage name="/account-setting" />,
];

/** The five-tab shell: where the shopper is when nothing else is open. */
export const HomePage = observer(function HomePage({ fromView }: { fromView?: string }) {
  const navigation = read(NavigationProvider);
  const { tabIndex } = navigation;
  // A tab is built when it is first looked at, and then keeps its state.
  const [built, setBuilt] = useState(() => new Set([0]));
  if (!built.has(tabIndex)) setBuilt(new Set([...built, tabIndex]));

  useEffect(() => startHome(fromView), [fromView]);

  const selectTab = (index: number) => {
    navigation.switchTo(index);
    appAnalytics.logClickBottomBarButton(`${index}`);
    appAnalytics.logHomeBottomNavigationClick(index);
  };
  useBack(() => {
    if (navigation.tabIndex === 0) return false;
    selectTab(0);
    return true;
  });

  return (
    <div className={styles.shell}>
      {homePageTaps.map((Tab, index) => (
        <main
          key={index}
          id={`home-tab-${index}`}
          role="tabpanel"
          className={styles.tab}
          inert={index !== tabIndex}
          data-hidden={index !== tabIndex || undefined}
        >
          {built.has(index) && <Tab />}
        </main>
      ))}
      <CustomBottomNavigation onSelect={selectTab} />
    </div>
  );
});
