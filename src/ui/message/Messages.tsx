import { X } from "lucide-react";
import { observer } from "mobx-react-lite";
import { type CSSProperties, useEffect, useState } from "react";
import { text } from "~/locale/AppTranslations";
import { ServerWords } from "~/ui/ServerWords";
import styles from "./Messages.module.css";
import { messageList, type ShownMessage } from "./messageList";

/** How long a message takes to leave. */
const LEAVING = 300;

/** Draws the messages over all pages and dialogs. They leave the focus where it is. */
export const Messages = observer(function Messages() {
  return (
    <div className={styles.place} aria-live="polite">
      {messageList.messages.map(message => (
        <MessageView key={message.id} message={message} />
      ))}
    </div>
  );
});

/** A swipe sends a message away, too. It stays as long as what the shopper can do about it has the focus. */
const MessageView = observer(function MessageView({ message }: { message: ShownMessage }) {
  const [hasFocus, setFocus] = useState(false);
  const close = () => messageList.close(message);
  useEffect(() => {
    if (hasFocus) return;
    const timer = setTimeout(() => messageList.close(message), message.duration + LEAVING);
    return () => clearTimeout(timer);
  }, [message, hasFocus]);
  const act = () => {
    message.action?.onPress();
    close();
  };
  return (
    <div
      className={styles.message}
      role={message.isAlert ? "alert" : "status"}
      style={{ "--duration": `${message.duration}ms` } as CSSProperties}
      onTouchMove={close}
    >
      {message.icon}
      <ServerWords className={styles.text}>{message.text}</ServerWords>
      {message.action && (
        <button
          type="button"
          className={styles.action}
          onClick={act}
          onFocus={() => setFocus(true)}
          onBlur={() => setFocus(false)}
        >
          {message.action.label}
        </button>
      )}
      <button type="button" aria-label={text("close")} onClick={close}>
        <X size={20} />
      </button>
    </div>
  );
});
