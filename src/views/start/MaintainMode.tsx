import { LogOut } from "lucide-react";
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { exitApp } from "~/platform/app";
import styles from "./MaintainMode.module.css";

/** The back end is being worked on; there is nothing to do but leave. */
export const MaintainMode = observer(function MaintainMode() {
  const { maintainTitle, maintainDesc } = GlobalConfig.appInfo ?? {};
  return (
    <main className={styles.page}>
      <img src="/assets/images/welcome/icon-store.svg" width={170} alt="" />
      <h1 className={styles.title}>{maintainTitle ?? "Zu! app is under maintenance"}</h1>
      <p>{maintainDesc ?? "We are sorry for the inconvenience"}</p>
      <button type="button" className={styles.exit} onClick={exitApp}>
        {text("exit")}
        <LogOut size={16} />
      </button>
    </main>
  );
});
