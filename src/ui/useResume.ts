import { useEffect, useRef } from "react";
import { onResume } from "~/platform/app";

/** Runs a task each time when the shopper comes back to the app. */
export function useResume(task: () => unknown): void {
  const latest = useRef(task);
  useEffect(() => {
    latest.current = task;
  });
  useEffect(() => onResume(() => void latest.current()), []);
}
