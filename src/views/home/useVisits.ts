import { useEffect, useRef } from "react";
import { read } from "~/core/read";
import { NavigationProvider } from "~/provider/home/NavigationProvider";

/** Runs each time the shopper comes to a tab of the shell, which stays as it was when they left it. */
export function useVisits(tab: number, onVisit: (isReturn: boolean) => void): void {
  const isShown = read(NavigationProvider).tabIndex === tab;
  const wasShown = useRef(false);
  useEffect(() => {
    if (!isShown) return;
    onVisit(wasShown.current);
    wasShown.current = true;
  }, [isShown, onVisit]);
}
