import { createContext, use, useEffect } from "react";
import { type Entry, navigator } from "./Navigator";

export const EntryContext = createContext<Entry | undefined>(undefined);

/** Closes the page, dialog or sheet that the component stands in. */
export function useClose(): (result?: unknown) => void {
  const entry = use(EntryContext);
  return result => entry && navigator.close(entry, result);
}

/** Runs when the back button is pressed on this page; true keeps the page open. */
export function useBack(onBack: () => boolean): void {
  const entry = use(EntryContext);
  useEffect(() => {
    if (!entry) return;
    entry.onBack = onBack;
    return () => {
      if (entry.onBack === onBack) entry.onBack = undefined;
    };
  });
}
