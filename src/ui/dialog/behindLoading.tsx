import { text } from "~/locale/AppTranslations";
import { Indicator } from "~/ui/Indicator";
import { type Entry, navigator } from "~/ui/navigator/Navigator";
import styles from "./behindLoading.module.css";

/** How many tasks are waited for. They share one dialog, which goes with the last of them. */
let running = 0;
let dialog: Entry | undefined;

/**
 * Covers the app while a task runs, and gives what comes of it. The message is for those who can't see the spinner.
 */
export async function behindLoading<T>(
  task: () => Promise<T>,
  message = text("common_loading_text"),
): Promise<T> {
  running++;
  if (!dialog?.isOpen) dialog = open(message);
  try {
    return await task();
  } finally {
    running--;
    if (running === 0 && dialog) navigator.close(dialog);
  }
}

function open(label: string): Entry | undefined {
  const card = (
    <div className={styles.card}>
      <Indicator radius={13.5} />
    </div>
  );
  void navigator.open(card, { back: false, barrier: "rgb(0 0 0 / 27%)", label });
  return navigator.stack.at(-1);
}
