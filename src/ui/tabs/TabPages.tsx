import type { ReactNode } from "react";
import { Pager } from "~/ui/Pager";
import { pageId, tabId, useTabs } from "./tabsContext";

interface Props {
  /** Whether the shopper may swipe from page to page. */
  swipe?: boolean;
  /** One page for each tab. */
  children: ReactNode;
}

/** The pages of the tabs. A page is made when it first comes into sight and then stays as it is left. */
export function TabPages({ swipe, children }: Props) {
  const { id, index, select } = useTabs();
  return (
    <Pager
      index={index}
      onSelect={select}
      canSwipe={swipe}
      isLazy
      pageProps={i => ({ role: "tabpanel", id: pageId(id, i), "aria-labelledby": tabId(id, i) })}
    >
      {children}
    </Pager>
  );
}
