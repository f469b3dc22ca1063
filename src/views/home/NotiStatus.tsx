import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { NotificationProvider } from "~/provider/notification/NotificationProvider";
import { CountStatus } from "~/ui/CountStatus";

/** The unread count on the notification tab. */
export const NotiStatus = observer(function NotiStatus() {
  const { unread } = read(NotificationProvider);
  return unread > 0 && <CountStatus text={unread > 99 ? "99+" : `${unread}`} />;
});
