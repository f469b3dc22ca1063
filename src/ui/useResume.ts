import { useEffect, useEffectEvent } from "react";
import { onResume } from "~/platform/app";

/** Runs a task each time when the shopper comes back to the app. */
export function useResume(task: () => unknown): void {
  const run = useEffectEvent(task);
  useEffect(() => onResume(() => void run()), []);
}
