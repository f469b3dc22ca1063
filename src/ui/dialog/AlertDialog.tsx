import type { ReactNode } from "react";
import { PopupFlatButton } from "~/ui/button/PopupFlatButton";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./AlertDialog.module.css";

interface Alert {
  title: string;
  content: ReactNode;
  /** Each one closes the dialog before it does anything else. */
  buttons: { label: string; onPress?: () => void }[];
  /** Whether a tap beside it closes it. */
  tapOutside?: boolean;
  /** Whether the back button closes it. */
  back?: boolean;
}

/** Shows a small dialog with a row of buttons. Resolves when it is closed. */
export async function showAlert({ tapOutside, back, ...alert }: Alert): Promise<void> {
  await navigator.open(<AlertDialog {...alert} />, { tapOutside, back, label: alert.title });
}

function AlertDialog({ title, content, buttons }: Alert) {
  return (
    <div className={styles.card}>
      <h2 className={styles.title}>{title}</h2>
      <div className={styles.content}>{content}</div>
      <div className={styles.buttons}>
        {buttons.map(button => (
          <PopupFlatButton key={button.label} {...button} />
        ))}
      </div>
    </div>
  );
}
