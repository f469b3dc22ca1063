import { text } from "~/locale/AppTranslations";
import { Indicator } from "~/ui/Indicator";
import { type Entry, navigator } from "~/ui/navigator/Navigator";
import styles from "./progressDialog.module.css";

let dialog: Entry | undefined;

/** Covers the app while something runs. There is one at a time. The message is for those who can't see the spinner. */
export function showLoading(message = text("common_loading_text")): void {
  if (dialog?.isOpen) return;
  const card = (
    <div className={styles.card}>
      <Indicator radius={13.5} />
    </div>
  );
  void navigator.open(card, { back: false, barrier: "rgb(0 0 0 / 27%)", label: message });
  dialog = navigator.stack.at(-1);
}

export function hideLoading(): void {
  if (dialog) navigator.close(dialog);
}
