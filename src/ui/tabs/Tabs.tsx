import { type ReactNode, useId, useMemo } from "react";
import { TabsContext } from "./tabsContext";

interface Props {
  index: number;
  /** Runs when the shopper taps another tab or swipes to another page. */
  onSelect: (index: number) => void;
  children: ReactNode;
}

/** Keeps a TabBar and its TabPages on the same tab, wherever in it they stand. */
export function Tabs({ index, onSelect, children }: Props) {
  const id = useId();
  const state = useMemo(() => ({ id, index, select: onSelect }), [id, index, onSelect]);
  return <TabsContext value={state}>{children}</TabsContext>;
}
