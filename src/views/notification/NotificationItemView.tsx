/*
 * Draws one notification as a button, or an earlier step of an order as a plain row, both sharing
 * the same block of words. A tap first opens what the notification points to, as a dialog or
 * through ProcessNavigation, and then has the provider mark it.
 */
import { ClipboardCheck, ClipboardList, Clock } from "lucide-react";
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { formatDateTime } from "~/locale/formatTime";
import type { NotificationItem, PreviousOrderNotification } from "~/model/notification/NotificationItem";
import { NotificationType } from "~/model/notification/NotificationType";
import { NotificationProvider } from "~/provider/notification/NotificationProvider";
import { ask } from "~/ui/dialog/ask";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { plainText } from "~/ui/plainText";
import { ProcessNavigation } from "../navigation/ProcessNavigation";
import styles from "./NotificationItemView.module.css";

/** A notification. A tap opens what it is about, and then it counts as read. */
export const NotificationItemView = observer(function NotificationItemView({
  item,
}: {
  item: NotificationItem;
}) {
  const { id, type, orderId, title, description, image, sendAfter } = item;
  const notifications = read(NotificationProvider);
  // Either sign is enough: the flag that came with the item, or its id in the provider's set. An
  // item without an id can only rely on its flag.
  const isRead = item.viewed || (id !== undefined && notifications.opened.has(id));
  const tap = async () => {
    await open(item);
    // The order matters: a popup has to be closed before the mark is sent, and nothing is marked
    // when opening throws.
    if (!isRead && id !== undefined) await notifications.markNotificationAsRead(id);
  };
  return (
    <button type="button" className={styles.item} data-unread={!isRead || undefined} onClick={tap}>
      {type === NotificationType.order ? (
        <ClipboardList size={32} color="var(--primary)" />
      ) : (
        <CustomNetworkImage image={image} width={72} height={72} />
      )}
      <Words title={title} description={description} time={sendAfter} orderId={orderId} />
    </button>
  );
});

interface StepProps {
  step: PreviousOrderNotification;
  orderId: number;
}

/** A step that an order has left behind. */
export function EarlierStep({ step, orderId }: StepProps) {
  const { title, description, createdAt } = step;
  return (
    <div className={styles.item}>
      <ClipboardCheck size={28} color="var(--muted)" />
      <Words title={title} description={description} time={createdAt} orderId={orderId} />
    </div>
  );
}

interface WordsProps {
  title: string;
  description: string;
  time: string;
  orderId?: number;
}

/**
 * A time that `Date.parse` can't read gives NaN, and the line with the clock is then left out.
 */
function Words({ title, description, time, orderId }: WordsProps) {
  const words = plainText(description);
  return (
    <span className={styles.words}>
      <b>{title}</b>
      <span>{orderId === undefined ? words : markNumber(words, `${orderId}`)}</span>
      {!Number.isNaN(Date.parse(time)) && (
        <small>
          <Clock size={14} /> {formatDateTime(time)}
        </small>
      )}
    </span>
  );
}

/** The shopper looks for the number of the order. */
function markNumber(words: string, number: string) {
  // Splitting takes the number out, so it is put back before each part but the first. "Order 12 is
  // sent" with 12 gives "Order " and " is sent", with an emphasised 12 between them. Without a
  // match there is one part and no emphasis.
  return words.split(number).map((part, i) => (
    <span key={i}>
      {i > 0 && <em>{number}</em>}
      {part}
    </span>
  ));
}

async function open({ title, description, addDataType, addDataValue, extraValue }: NotificationItem) {
  // Case and outer blanks don't count here, so " OpenPopup " shows the dialog too. Other types are
  // handed on as they came.
  if (addDataType.trim().toLowerCase() === "openpopup") {
    await ask({ title, message: description, answers: { close: text("close") } });
  } else {
    await ProcessNavigation.onHandleAction(addDataType, addDataValue, { title, extraValue });
  }
}
