import { runInAction } from "mobx";
import { use, useLayoutEffect } from "react";
import { EntryContext } from "./navigator/entryContext";

interface Props {
  children: string;
  /** Without one, only those hear it who can't see the page. */
  className?: string;
}

/** The heading of a page. `AppBar` brings it along; a page without one has its own. */
export function PageTitle({ children, className = "visually-hidden" }: Props) {
  usePageTitle(children);
  return <h1 className={className}>{children}</h1>;
}

/** Names the window while the page lies on top. What a page says of itself holds over what its parts say. */
export function usePageTitle(title: string): void {
  const entry = use(EntryContext);
  useLayoutEffect(() => {
    if (entry) runInAction(() => (entry.title = title));
  }, [entry, title]);
}
