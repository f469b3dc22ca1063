import { Bell, BellRing } from "lucide-react";
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { NotificationProvider } from "~/provider/notification/NotificationProvider";
import { navigator } from "~/ui/navigator/Navigator";
import { NotiStatus } from "~/views/home/NotiStatus";
import styles from "./NotificationIcon.module.css";

/** The bell in an app bar. It leads back to the home shell, to the notifications. */
export const NotificationIcon = observer(function NotificationIcon() {
  const open = () => {
    read(NavigationProvider).switchTo(ViewIndex.Notification);
    navigator.popUntil("/home");
  };
  return (
    <button type="button" onClick={open}>
      <span className="visually-hidden">{text("nt_notification")}</span>
      <span className={styles.bell}>
        {read(NotificationProvider).unread.data ? <BellRing /> : <Bell />}
        <NotiStatus />
      </span>
    </button>
  );
});
