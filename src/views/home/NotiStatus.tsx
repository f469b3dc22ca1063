/*
 * Shows how many notifications are unread, and nothing while there are none or no count is loaded;
 * from 100 on it reads "99+".
 */
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { NotificationProvider } from "~/provider/notification/NotificationProvider";
import { CountStatus } from "~/ui/CountStatus";
import { useLoaded } from "~/ui/Loaded";

/** The unread count on the notification tab. */
export const NotiStatus = observer(function NotiStatus() {
  const unread = useLoaded(read(NotificationProvider).unread) ?? 0;
  return unread > 0 && <CountStatus text={unread > 99 ? "99+" : `${unread}`} />;
});
