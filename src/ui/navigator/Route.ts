import type { ReactNode } from "react";
import type { PageName, Pages, PlainPage } from "~/views/pages";

/** A component that is opened as a page. */
export type Page<Props = never> = (props: Props) => ReactNode;

/** One row of the route table: the page that a name loads on demand. */
export interface Route<Props = never> {
  page: () => Promise<Page<Props>>;
  /** The start can end at it: it has its texts from the beginning. Others wait for theirs. */
  isFirst?: boolean;
  /** A nameless page is reported by no screen view, and popping until a name passes over it. */
  isNameless?: boolean;
  /** The name of the sign-in page, where a guest has to get past it first. */
  instead?: () => PlainPage | undefined;
}

/** A page that is forgotten here, or doesn't take what it is opened with, doesn't compile. */
export type Routes = { [N in PageName]: Route<Pages[N]> };
