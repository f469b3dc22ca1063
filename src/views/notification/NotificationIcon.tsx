/*
 * Draws a button whose bell rings while the provider's unread response holds a value other than
 * zero, and whose tap goes to the notification tab.
 */
import { Bell, BellRing } from "lucide-react";
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { NotificationProvider } from "~/provider/notification/NotificationProvider";
import { NotiStatus } from "~/views/home/NotiStatus";
import { showTab } from "../navigation/simpleTargets";
import styles from "./NotificationIcon.module.css";

/** The bell in an app bar. It leads back to the home shell, to the notifications. */
export const NotificationIcon = observer(function NotificationIcon() {
  // Reading the response during the render lets the observer follow it. Before it has loaded, the
  // missing value gives the plain bell.
  return (
    <button type="button" onClick={() => showTab(ViewIndex.Notification)}>
      <span className="visually-hidden">{text("nt_notification")}</span>
      <span className={styles.bell}>
        {read(NotificationProvider).unread.data ? <BellRing /> : <Bell />}
        <NotiStatus />
      </span>
    </button>
  );
});
