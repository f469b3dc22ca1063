import { createContext, use } from "react";

/** What a tab bar and its pages share. */
export interface TabsState {
  /** Tells this group's elements from those of other groups. */
  id: string;
  index: number;
  select: (index: number) => void;
}

export const TabsContext = createContext<TabsState | undefined>(undefined);

export function useTabs(): TabsState {
  const tabs = use(TabsContext);
  if (!tabs) throw new Error("A tab bar and its pages stand inside of Tabs.");
  return tabs;
}

export const tabId = (id: string, index: number) => `${id}-tab-${index}`;
export const pageId = (id: string, index: number) => `${id}-page-${index}`;
