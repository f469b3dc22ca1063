import { oncePerRun } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { Indicator } from "~/ui/Indicator";
import type { Entry } from "~/ui/navigator/Entry";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./behindLoading.module.css";

interface Wait {
  /** Ends the wait before its time. Most can't be left: their tasks change something. */
  leave?: () => void;
}

interface Waits {
  all: Set<Wait>;
  /** They share it, and it goes with the last of them. */
  dialog?: Entry;
}

const waits = oncePerRun((): Waits => ({ all: new Set() }));

/**
 * Covers the app while a task runs, and gives what comes of it. The message is for those who can't see the spinner.
 */
export function behindLoading<T>(task: () => Promise<T>, message = text("common_loading_text")): Promise<T> {
  return waitFor({}, task, message);
}

/** The same for what takes a while: everybody can read what is going on, and close it. The task goes on all the same. */
export async function behindWords<T>(task: () => Promise<T>, words: string): Promise<T> {
  const dialog = show(words, { words, tapOutside: true });
  try {
    return await task();
  } finally {
    if (dialog) navigator.close(dialog);
  }
}

/** Comes of a task whose result nobody waits for any more. */
export const LEFT = Symbol("left");

/**
 * The same for a task that only looks something up: the shopper may leave it with the back button, or go on to
 * something else.
 */
export async function untilLeft<T>(
  task: () => Promise<T>,
  message = text("common_loading_text"),
): Promise<T | typeof LEFT> {
  const { page } = navigator;
  let leave = () => {};
  const left = new Promise<typeof LEFT>(resolve => {
    leave = () => resolve(LEFT);
  });
  const result = await waitFor({ leave }, () => Promise.race([task(), left]), message);
  return navigator.page === page ? result : LEFT;
}

/** What the shopper asks for now takes the place of what they would still have looked up. */
async function waitFor<T>(wait: Wait, task: () => Promise<T>, message: string): Promise<T> {
  const current = waits();
  const { all } = current;
  leaveAll(all);
  all.add(wait);
  if (!isSeen(current.dialog)) {
    if (current.dialog) navigator.close(current.dialog);
    current.dialog = open(message);
  }
  try {
    return await task();
  } finally {
    all.delete(wait);
    if (all.size === 0 && current.dialog) navigator.close(current.dialog);
  }
}

/** Whether the dialog lies over the page. Another one may have been opened since. */
function isSeen(dialog?: Entry): boolean {
  const top = navigator.stack.findLast(entry => entry === dialog || entry.kind === "page");
  return dialog !== undefined && top === dialog;
}

function leaveAll(all: Set<Wait>): void {
  for (const { leave } of all) leave?.();
}

function open(label: string): Entry | undefined {
  const entry = show(label);
  if (!entry) return undefined;
  const current = waits();
  entry.onBack = () => [...current.all].some(({ leave }) => !leave);
  // It also goes with the page that it covers.
  void entry.result.then(() => current.dialog === entry && leaveAll(current.all));
  return entry;
}

/** Words stand below the spinner. */
function show(label: string, { words = "", tapOutside = false } = {}): Entry | undefined {
  const card = (
    <div className={words ? styles.words : styles.card}>
      <Indicator radius={13.5} />
      {words && <p>{words}</p>}
    </div>
  );
  void navigator.open(card, { barrier: "rgb(0 0 0 / 27%)", label, tapOutside });
  return navigator.stack.at(-1);
}
