import { observer } from "mobx-react-lite";
import { useEffect, useRef } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { PageTitle } from "~/ui/PageTitle";
import { CircleNav } from "./CircleNav";
import styles from "./HomeViewV2.module.css";
import { SearchAppBar } from "./SearchAppBar";
import { SignInCard } from "./SignInCard";
import { StoreBar } from "./StoreBar";

/** The home tab. */
export const HomeViewV2 = observer(function HomeViewV2() {
  const navigation = read(NavigationProvider);
  const { scrollToTop } = navigation;
  const content = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!scrollToTop) return;
    content.current?.scrollTo({ top: 0, behavior: "smooth" });
    navigation.scrollTopHomePage(false);
  }, [navigation, scrollToTop]);

  return (
    <>
      <PageTitle>{text("nav_home")}</PageTitle>
      <header className={styles.bar}>
        <StoreBar screen="home" />
        <SearchAppBar screen="home" />
      </header>
      <div ref={content} className={styles.content}>
        {!GlobalConfig.isLogin && !GlobalConfig.appInfo?.tokenValid && <SignInCard />}
        <CircleNav />
      </div>
    </>
  );
});
