import { createContext, use, useEffect, useRef } from "react";
import { whenBack } from "~/core/whenBack";
import { EntryContext } from "./navigator/entryContext";
import { navigator } from "./navigator/Navigator";

/** Tells whether the tab in which a component stands is being looked at. Outside of tabs it is. */
export const TabInSight = createContext<() => boolean>(() => true);

/** Runs a task each time when the connection is back, or the shopper: to the app, or to the page or tab. */
export function useWhenBack(task: () => unknown): void {
  const entry = use(EntryContext);
  const isTabInSight = use(TabInSight);
  const latest = useRef(task);
  useEffect(() => {
    latest.current = task;
  });
  useEffect(() => {
    const isCovered = () => entry?.kind === "page" && navigator.page !== entry;
    return whenBack(
      () => latest.current(),
      () => isTabInSight() && !isCovered(),
    );
  }, [entry, isTabInSight]);
}
