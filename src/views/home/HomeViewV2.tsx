import { observer } from "mobx-react-lite";
import { useEffect, useRef } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { lazyView } from "~/ui/lazyView";
import { PageTitle } from "~/ui/PageTitle";
import { useFirstFrame } from "~/ui/useFirstFrame";
import { AppBarV2 } from "./AppBarV2";
import { CircleNav } from "./CircleNav";
import styles from "./HomeViewV2.module.css";
import { SignInCard } from "./SignInCard";

const HomeSections = lazyView(async () => (await import("./HomeSections")).HomeSections);

const VoucherAndPoint = lazyView(async () => (await import("../voucher/VoucherAndPoint")).VoucherAndPoint);

/** The home tab. */
export const HomeViewV2 = observer(function HomeViewV2() {
  const navigation = read(NavigationProvider);
  const { scrollToTop } = navigation;
  const isFirstFrame = useFirstFrame();
  const content = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!scrollToTop) return;
    content.current?.scrollTo({ top: 0, behavior: "smooth" });
    navigation.scrollTopHomePage(false);
  }, [navigation, scrollToTop]);

  return (
    <>
      <PageTitle>{text("nav_home")}</PageTitle>
      <AppBarV2 screen="home" />
      <div ref={content} className={styles.content}>
        {!GlobalConfig.isLogin && !GlobalConfig.appInfo?.tokenValid && <SignInCard />}
        {GlobalConfig.isLogin && (
          <div className={styles.member}>
            <VoucherAndPoint />
          </div>
        )}
        <CircleNav />
        {/* What the shop offers comes after the page is there. */}
        {!isFirstFrame && <HomeSections />}
      </div>
    </>
  );
});
