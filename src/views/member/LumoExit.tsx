import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import { showAlert } from "~/ui/dialog/AlertDialog";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./LumoExit.module.css";

/** Leads from the app bar of the shop's login and of the points-card pages back to the home shell, after a question. */
export const LumoExit = observer(function LumoExit() {
  const ask = () =>
    showAlert({
      title: text("lx_exit_title"),
      content: text("lx_exit_content"),
      buttons: [
        { label: text("lx_exit_no").toUpperCase() },
        { label: text("lx_exit_yes").toUpperCase(), onPress: exit },
      ],
    });
  return (
    <button type="button" className={styles.exit} onClick={ask}>
      {text("lx_exit")}
    </button>
  );
});

function exit(): void {
  appAnalytics.logAccountRegister("log_out");
  navigator.popUntil("/home");
}
