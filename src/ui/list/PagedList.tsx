import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useRef } from "react";
import { gridColumns } from "~/ui/appWidth";
import { useWhenBack } from "../useWhenBack";
import { LazyRows } from "./LazyRows";
import { LoadMoreIndicator } from "./LoadMoreIndicator";
import styles from "./PagedList.module.css";
import type { PagedSource } from "./PagedSource";
import { scrollerOf } from "./ScrollView";

interface ListProps<T extends object> {
  source: PagedSource<T>;
  /** The space between the items. */
  gap?: number;
  /** What tells how the list stands; a `LoadMoreIndicator` with the list's own words. */
  indicator?: ReactNode;
  children: (item: T, index: number) => ReactNode;
}

interface GridProps<T extends object> extends ListProps<T> {
  /** An item's width divided by its height. One whose content needs more becomes higher. */
  ratio: number;
}

/** The items of a source one below the other, in a ScrollView. Its end asks for the next page when it comes near. */
export function PagedList<T extends object>(props: ListProps<T>) {
  return <Paged {...props} />;
}

/** The items of a source side by side, in a ScrollView: more of them on a tablet. */
export const PagedGrid = observer(function PagedGrid(props: GridProps<object>) {
  return <Paged columns={gridColumns()} {...props} />;
}) as <T extends object>(props: GridProps<T>) => ReactNode;

interface PagedProps<T extends object> extends ListProps<T> {
  columns?: number;
  ratio?: number;
}

const Paged = observer(function Paged(props: PagedProps<object>) {
  const { source, indicator = <LoadMoreIndicator source={source} />, ...rows } = props;
  const end = useRef<HTMLDivElement>(null);
  const { items } = source;
  // Watched anew after every page, since the end may still be near.
  useEffect(() => (end.current ? watchEnd(end.current, source) : undefined), [source, items]);
  // What couldn't be had before may be there by now.
  const loadAgain = () => source.lookAgain(isNearStart(end.current));
  // Once for each that is looked at.
  useEffect(loadAgain, [source]);
  useWhenBack(loadAgain);
  return (
    <div className={styles.list}>
      <LazyRows {...rows} items={items} />
      <div ref={end} />
      {indicator}
    </div>
  );
}) as <T extends object>(props: PagedProps<T>) => ReactNode;

/** Whether the shopper has gone less than a screen into the list that ends here. */
function isNearStart(end: Element | null): boolean {
  const list = end?.parentElement?.getBoundingClientRect();
  return list !== undefined && list.top > -innerHeight;
}

/** Asks for the next page when the end of the list is less than two screens away. */
function watchEnd(end: Element, source: PagedSource<object>) {
  const near = new IntersectionObserver(
    changes => {
      // A busy phone tells of several at once, of which the last one holds.
      const isNear = changes.at(-1)?.isIntersecting;
      if (isNear && source.hasMore && source.status === "idle") void source.loadData();
    },
    { root: scrollerOf(end), rootMargin: "0px 0px 200%" },
  );
  near.observe(end);
  return () => near.disconnect();
}
