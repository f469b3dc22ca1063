import { reaction } from "mobx";
import { createContext, use, useEffect, useRef } from "react";
import { Absences } from "~/core/Absences";
import { ConnectivityService } from "~/core/ConnectivityService";
import { read } from "~/core/read";
import { EntryContext } from "./navigator/entryContext";
import { navigator } from "./navigator/Navigator";

/** Tells whether the tab in which a component stands is being looked at. Outside of tabs it is. */
export const TabInSight = createContext<() => boolean>(() => true);

/** Runs a task each time when the connection is back, or the shopper: to the page or tab, or to the app after long. */
export function useWhenBack(task: () => unknown): void {
  const entry = use(EntryContext);
  const isTabInSight = use(TabInSight);
  const latest = useRef(task);
  useEffect(() => {
    latest.current = task;
  });
  useEffect(() => {
    const isCovered = () => entry?.kind === "page" && navigator.page !== entry;
    return reaction(
      () => !read(ConnectivityService).isOffline && isTabInSight() && !isCovered() && read(Absences).long + 1,
      isBack => isBack && latest.current(),
    );
  }, [entry, isTabInSight]);
}
