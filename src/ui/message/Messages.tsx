import { observer } from "mobx-react-lite";
import type { CSSProperties } from "react";
import styles from "./Messages.module.css";
import { messageList, type ShownMessage } from "./messageList";

/** Draws the messages over all pages and dialogs. They leave the focus where it is. */
export const Messages = observer(function Messages() {
  const { messages } = messageList;
  return (["top", "bottom"] as const).map(place => (
    <div key={place} className={`${styles.place} ${styles[place]}`} aria-live="polite">
      {messages
        .filter(message => message.place === place)
        .map(message => (
          <MessageView key={message.id} message={message} />
        ))}
    </div>
  ));
});

/** A swipe sends a message away. */
function MessageView({ message }: { message: ShownMessage }) {
  return (
    <div
      className={styles.message}
      role={message.isAlert ? "alert" : "status"}
      style={{ "--duration": `${message.duration}ms` } as CSSProperties}
      onTouchMove={() => messageList.close(message)}
    >
      {message.content}
    </div>
  );
}
