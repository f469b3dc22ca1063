import { CircleAlert, CircleCheck, Info, TriangleAlert, X } from "lucide-react";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { isContentHtml } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import { useBack, useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { ServerHtml } from "~/ui/ServerHtml";
import styles from "./customGeneralDialog.module.css";

const icons = {
  error: <CircleAlert size={26} color="#ff9800" />,
  success: <CircleCheck size={26} color="#4caf50" />,
  info: <Info size={26} color="#2196f3" />,
  warning: <TriangleAlert size={26} color="#ffa726" />,
  server: <Info size={26} color="#ffb200" />,
  noIcon: undefined,
};

export interface GeneralDialog {
  message: string;
  title?: string;
  type: keyof typeof icons;
  /** Buttons below the message. They close the dialog themselves, with `useClose`. */
  actions?: ReactNode;
  /** Whether the back button closes it. */
  barrierDismissible?: boolean;
  isHideClose?: boolean;
  /** Draws the message as HTML though it holds no tag. */
  isHtml?: boolean;
  /** Runs after the close button or the back button closed it. */
  onClose?: () => void;
}

/** Shows a dialog with an icon, a title and a message, which may be HTML of the back end. */
export function customGeneralDialog(dialog: GeneralDialog): void {
  const label = dialog.title || dialog.message;
  void navigator.open(<DialogCard {...dialog} />, { label, back: dialog.barrierDismissible });
}

const DialogCard = observer(function DialogCard(props: GeneralDialog) {
  const { message, title, type, actions, isHideClose, isHtml, barrierDismissible = true, onClose } = props;
  const close = useClose();
  const dismiss = () => {
    close();
    onClose?.();
  };
  useBack(() => {
    if (barrierDismissible) dismiss();
    return true;
  });

  return (
    <div className={styles.card}>
      {!isHideClose && (
        <button type="button" className={styles.close} aria-label={text("close")} onClick={dismiss}>
          <X />
        </button>
      )}
      <div className={styles.head}>
        {icons[type]}
        {title && <h2>{title}</h2>}
      </div>
      {isHtml || isContentHtml(message) ? (
        <ServerHtml className={styles.message} html={message} />
      ) : (
        <p className={styles.message}>{message}</p>
      )}
      {actions && <div className={styles.actions}>{actions}</div>}
    </div>
  );
});
