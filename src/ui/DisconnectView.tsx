import { CircleAlert } from "lucide-react";
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import styles from "./DisconnectView.module.css";

/** Stands in for what needs a connection while there is none. */
export const DisconnectView = observer(function DisconnectView() {
  return (
    <div className={styles.box}>
      <CircleAlert color="var(--primary)" />
      <p>{text("home_banner_offline_desc")}</p>
    </div>
  );
});
