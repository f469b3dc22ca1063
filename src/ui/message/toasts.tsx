import { CircleCheck, Info, X } from "lucide-react";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { text } from "~/locale/AppTranslations";
import { ServerHtml } from "~/ui/ServerHtml";
import { messageList, type ShownMessage } from "./messageList";
import styles from "./toasts.module.css";

export function successToast(message: string): void {
  show({ icon: <CircleCheck color="#1cac32" />, content: message, duration: 5000 });
}

export function errorToast(message: string): void {
  show({ icon: <Info color="#4697fb" />, content: message, duration: 5000, isAlert: true });
}

/** Shows the text of a key, which may be HTML. */
export function infoToast(messageKey: string): void {
  const content = <ServerHtml className={styles.info} html={text(messageKey)} />;
  show({ icon: <Info color="#ffd700" />, content, duration: 10_000 });
}

interface Toast {
  icon: ReactNode;
  content: ReactNode;
  duration: number;
  isAlert?: boolean;
}

function show({ icon, content, ...options }: Toast): void {
  const close = () => messageList.close(toast);
  const toast: ShownMessage = messageList.show({
    ...options,
    place: "top",
    content: <ToastCard icon={icon} content={content} onClose={close} />,
  });
}

const ToastCard = observer(function ToastCard(
  props: Pick<Toast, "icon" | "content"> & { onClose: () => void },
) {
  return (
    <div className={styles.card}>
      {props.icon}
      <div className={styles.content}>{props.content}</div>
      <button type="button" aria-label={text("close")} onClick={props.onClose}>
        <X />
      </button>
    </div>
  );
});
