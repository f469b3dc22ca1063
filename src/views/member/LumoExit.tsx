import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import { ask } from "~/ui/dialog/ask";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./LumoExit.module.css";

/** Leads from the app bar of the shop's login and of the points-card pages back to the home shell, after a question. */
export const LumoExit = observer(function LumoExit() {
  return (
    <button type="button" className={styles.exit} onClick={exit}>
      {text("lx_exit")}
    </button>
  );
});

async function exit(): Promise<void> {
  const answer = await ask({
    title: text("lx_exit_title"),
    message: text("lx_exit_content"),
    answers: { stay: text("lx_exit_no"), exit: text("lx_exit_yes") },
  });
  if (answer !== "exit") return;
  appAnalytics.logAccountRegister("log_out");
  navigator.popUntil("/home");
}
