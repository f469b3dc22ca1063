import type { ComponentType } from "react";

type Props = object;

/** One row of the route table: the page that a name loads on demand, and how its argument is read. */
export interface Route {
  page: () => Promise<ComponentType<Props>>;
  /** Turns the argument into the page's props; fails on one that the page can't do with. */
  read: (argument: unknown) => Props;
  /** A nameless page is reported by no screen view, and popping until a name passes over it. */
  nameless: boolean;
  /** The name of a page to show in its place right now, if any. */
  instead?: () => string | undefined;
}

export type Routes = Record<string, Route>;
