import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./LumoExit.module.css";

/** Leads from the app bar of the points-card pages back to the home shell. */
export const LumoSkip = observer(function LumoSkip() {
  return (
    <button type="button" className={styles.exit} onClick={() => navigator.popUntil("/home")}>
      {text("skip")}
    </button>
  );
});
