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
  noIcon: undefined,
};

export interface GeneralDialogOptions {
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
export function customGeneralDialog(
  message: string,
  title: string,
  type: keyof typeof icons,
  options: GeneralDialogOptions = {},
): void {
  const dialog = <GeneralDialog message={message} title={title} icon={icons[type]} {...options} />;
  void navigator.open(dialog, { label: title || message, back: options.barrierDismissible });
}

interface Props extends GeneralDialogOptions {
  message: string;
  title: string;
  icon: ReactNode;
}

export const GeneralDialog = observer(function GeneralDialog({
  message,
  title,
  icon,
  actions,
  barrierDismissible = true,
  isHideClose = false,
  isHtml = false,
  onClose,
}: Props) {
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
        {icon}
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
