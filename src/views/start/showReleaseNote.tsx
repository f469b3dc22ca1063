import { Download, LogIn, LogOut } from "lucide-react";
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { settings } from "~/core/settings";
import { text } from "~/locale/AppTranslations";
import { exitApp, openOutside } from "~/platform/app";
import { ListStore } from "~/provider/store/ListStore";
import { navigator } from "~/ui/navigator/Navigator";
import { ServerHtml } from "~/ui/ServerHtml";
import styles from "./showReleaseNote.module.css";

/** Tells of a newer version, and lets the shopper past it unless it is required. */
export function showReleaseNote(): void {
  void navigator.open(<ReleaseNote />, { back: false, label: text("popup_update_version_title") });
}

const ReleaseNote = observer(function ReleaseNote() {
  const { releaseNote = "", forceUpdate } = GlobalConfig.appInfo ?? {};
  const isForced = forceUpdate === 1;
  const goOn = () => void navigator.replaceAll(read(ListStore).storeId < 1 ? "/welcome" : "/home");

  return (
    <div className={styles.dialog}>
      <h2 className={styles.title}>{text("popup_update_version_title")}</h2>
      <div className={styles.body}>
        <p className={styles.message}>{text("popup_update_version_message")}</p>
        <ServerHtml html={releaseNote} />
      </div>
      <div className={styles.buttons}>
        <button type="button" className={styles.first} onClick={isForced ? exitApp : goOn}>
          {isForced ? <LogOut size={15} /> : <LogIn size={15} />}
          {text(isForced ? "exit" : "continue")}
        </button>
        <button type="button" className={styles.update} onClick={() => openOutside(settings.storePage)}>
          <Download size={15} />
          {text("update")}
        </button>
      </div>
    </div>
  );
});
