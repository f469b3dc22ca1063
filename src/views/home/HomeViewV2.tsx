import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { CircleNav } from "./CircleNav";
import styles from "./HomeViewV2.module.css";
import { SearchAppBar } from "./SearchAppBar";
import { SignInCard } from "./SignInCard";
import { StoreBar } from "./StoreBar";

/** The home tab. */
export const HomeViewV2 = observer(function HomeViewV2() {
  return (
    <>
      <header className={styles.bar}>
        <StoreBar screen="home" />
        <SearchAppBar screen="home" />
      </header>
      <div className={styles.content}>
        {!GlobalConfig.isLogin && !GlobalConfig.appInfo?.tokenValid && <SignInCard />}
        <CircleNav />
      </div>
    </>
  );
});
