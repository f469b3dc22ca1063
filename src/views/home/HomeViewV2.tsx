/*
 * Lays out the home tab as a bar above a scrolling view. Greeting, sign-in card and shortcuts are
 * drawn at once, while the sections and the floating button are loaded lazily and wait until the
 * first frame is over. Store and login come from GlobalConfig and decide between sections and the
 * request to choose a store, and between member and guest. The shared NavigationProvider tells it
 * when to scroll up and whether it is in sight.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useRef } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { Apart } from "~/ui/BuildErrorBoundary";
import { lazyView } from "~/ui/lazyView";
import { ScrollView } from "~/ui/list/ScrollView";
import { PageTitle } from "~/ui/PageTitle";
import { useFirstFrame } from "~/ui/useFirstFrame";
import { NoStore } from "../store/NoStore";
import { AppBarV2 } from "./AppBarV2";
import { CircleNav } from "./CircleNav";
import { HomeAppbar } from "./HomeAppbar";
import { SignInCard } from "./SignInCard";

const HomeSections = lazyView(async () => (await import("./HomeSections")).HomeSections);

const FloatingButton = lazyView(async () => (await import("./FloatingButton")).FloatingButton, <></>);

/** The home tab. */
export const HomeViewV2 = observer(function HomeViewV2() {
  const navigation = read(NavigationProvider);
  const { scrollToTop } = navigation;
  const isFirstFrame = useFirstFrame();
  const view = useRef<HTMLDivElement>(null);
  useEffect(() => {
    // The flag is a request, not a state. It is set back to false once the scroll has begun, so
    // that the next request is a change again; the effect then runs once more and stops here.
    if (!scrollToTop) return;
    view.current?.scrollTo({ top: 0, behavior: "smooth" });
    navigation.scrollTopHomePage(false);
  }, [navigation, scrollToTop]);
  const isInSight = navigation.tabIndex === ViewIndex.Home;
  useEffect(() => {
    // The tab stays mounted when another is chosen, so the view is logged on each return and not
    // only when it is first built.
    if (isInSight) appAnalytics.logHomeView();
  }, [isInSight]);

  const hasStore = GlobalConfig.storeId !== -1;
  // Either sign is enough. Without `appInfo` the second one is undefined, which the comparison
  // with `true` turns into false.
  const isMember = GlobalConfig.isLogin || GlobalConfig.appInfo?.tokenValid === true;
  return (
    <>
      <PageTitle>{text("nav_home")}</PageTitle>
      <AppBarV2 screen="home" />
      <ScrollView isWide view={view} onRefresh={hasStore ? refresh : undefined}>
        <Apart>
          <HomeAppbar isMember={isMember} />
          {!isMember && <SignInCard />}
          <CircleNav />
        </Apart>
        {/* What the shop offers comes after the page is there, and isn't known without a store. */}
        {hasStore ? !isFirstFrame && <HomeSections /> : <NoStore />}
      </ScrollView>
      {!isFirstFrame && <FloatingButton />}
    </>
  );
});

/**
 * The code for refreshing is fetched at the first pull and not with the page.
 */
const refresh = async () => (await import("~/provider/home/refreshHome")).refreshHome();
