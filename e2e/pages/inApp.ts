import { when } from "mobx";
import { wait } from "~/core/wait";
import { messageList } from "~/ui/message/messageList";
import { navigator } from "~/ui/navigator/Navigator";
import type { PageName } from "~/views/pages";
import { PATIENCE, REST } from "./patience";
import { findSamples } from "./samples";

export { findFaults } from "./findFaults";
export { findUnderBars } from "./findUnderBars";

/** The page that all others are opened from: a small one. */
const START = "/set-translate";

const openers = new Map<string, () => unknown>();

let changed = 0;
const noticeChange = () => (changed = performance.now());
new MutationObserver(noticeChange).observe(document, { subtree: true, childList: true, characterData: true });

/** Waits for the end of the start-up, and gives the names of all that can be opened. */
export async function prepare(): Promise<string[]> {
  await when(() => navigator.pageName === "/home");
  const { pages, others } = await findSamples();
  for (const name of Object.keys(pages) as PageName[]) {
    // The compiler has checked each argument with its page.
    openers.set(name, () => navigator.push(name as "/home", pages[name] as object));
  }
  for (const [name, open] of Object.entries(others)) openers.set(name, open);
  return [...openers.keys()];
}

/** Opens something in the place of the last one, and waits until it stands. */
export async function open(name: string): Promise<boolean> {
  messageList.closeAll();
  if (navigator.stack[0].name === START) navigator.popUntil(START);
  else void navigator.replaceAll(START);
  // What goes on when its question is closed must not cover the next one.
  await wait(REST);
  navigator.popUntil(START);
  openers.get(name)?.();
  noticeChange();
  return rest();
}

/** Scrolls to the end of all that is there, also of a list that loads more of it on the way. */
export async function goToEnd(): Promise<void> {
  for (let isMoved = true; isMoved; await rest()) {
    isMoved = false;
    for (const view of document.querySelectorAll("#root :not([inert], [inert] *)")) {
      if (!/auto|scroll/.test(getComputedStyle(view).overflowY)) continue;
      const { scrollTop } = view;
      view.scrollTo({ top: view.scrollHeight, behavior: "instant" });
      isMoved ||= view.scrollTop > scrollTop;
    }
  }
}

/** Waits until nothing is loading or changing. False when that takes too long. */
export async function rest(): Promise<boolean> {
  const deadline = performance.now() + PATIENCE;
  while (performance.now() < deadline) {
    const isLoading = document.querySelector("[role=progressbar]:not([inert] *)") !== null;
    const isEntering = navigator.stack.at(-1)?.state === "entering";
    if (!isLoading && !isEntering && performance.now() - changed > REST) return true;
    await wait(REST / 4);
  }
  return false;
}
