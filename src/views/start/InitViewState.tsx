import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { Indicator, Late } from "~/ui/Indicator";
import { Logo } from "~/ui/Logo";
import { navigator } from "~/ui/navigator/Navigator";
import { PageTitle } from "~/ui/PageTitle";
import styles from "./InitViewState.module.css";
import { startUp } from "./startUp";

/** The splash, which shows while the app starts. */
export const InitViewState = observer(function InitViewState() {
  useEffect(() => void startUp(), []);
  return (
    <div className={styles.splash}>
      <PageTitle>My Zu!</PageTitle>
      {/* Where the picture of index.html stood until now, and as large. */}
      <Logo width="100%" height="100%" viewBox="-9.72 -9.61 51.47 51.47" />
      {/* Nothing is loaded while a dialog asks how to go on. */}
      {navigator.stack.length < 2 && (
        <Late>
          <div className={styles.progress}>
            <Indicator radius={7.5} />
            <span>{GlobalConfig.languageCode && text("splash_loading")}</span>
          </div>
        </Late>
      )}
    </div>
  );
});
