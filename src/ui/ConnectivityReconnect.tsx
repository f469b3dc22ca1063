/*
 * Draws a strip with a button as long as `GlobalConfig.userStatus` is falsy, and nothing
 * otherwise. Pressing the button looks at the connection first, and only then restarts the app or
 * tells that there is no internet.
 */
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { connection } from "~/platform/network";
import styles from "./ConnectivityReconnect.module.css";
import { AppSnackBar } from "./message/AppSnackBar";
import { restartApp } from "./navigator/Navigator";

/** Shows while the device is not registered, which a start without a connection leaves behind. */
export const ConnectivityReconnect = observer(function ConnectivityReconnect() {
  if (GlobalConfig.userStatus) return null;
  return (
    <div className={styles.strip}>
      <p>{text("check_connect_and_retry")}</p>
      <button type="button" onClick={reconnect}>
        {text("reconnect")}
      </button>
    </div>
  );
});

async function reconnect(): Promise<void> {
  // Whatever kind of connection isn't "none" is enough for a restart.
  if ((await connection()) === "none") AppSnackBar.showFlushbar(text("no_internet"));
  else restartApp();
}
