import { createContext, use, useLayoutEffect } from "react";
import type { Entry } from "./Entry";
import { navigator } from "./Navigator";

export const EntryContext = createContext<Entry | undefined>(undefined);

/** Closes the page, dialog or sheet that the component stands in. The lowest page stays. */
export function useClose(): (result?: unknown) => void {
  const entry = use(EntryContext);
  return result => {
    if (entry && entry !== navigator.stack[0]) navigator.close(entry, result);
  };
}

/** Runs when the back button is pressed on this page; true keeps the page open. A page has one such rule. */
export function useBack(onBack: () => boolean): void {
  const entry = use(EntryContext);
  // Before it is painted: nobody can be quicker than the rule.
  useLayoutEffect(() => {
    if (!entry) return;
    entry.onBack = onBack;
    return () => {
      if (entry.onBack === onBack) entry.onBack = undefined;
    };
  });
}

/** The same for a page that asks before it is left. A push that leads away from all pages has it ask, too. */
export function useLeave(leave: () => Promise<boolean>): void {
  const entry = use(EntryContext);
  useBack(() => {
    void leave();
    return true;
  });
  useLayoutEffect(() => {
    if (!entry) return;
    entry.leave = leave;
    return () => {
      entry.leave = undefined;
    };
  });
}
