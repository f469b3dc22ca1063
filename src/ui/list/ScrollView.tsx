import { type ReactNode, type RefObject, useRef } from "react";
import { RefreshControl } from "./RefreshControl";
import styles from "./ScrollView.module.css";

interface Props {
  /** Loads anew what is shown. Runs when the shopper pulls the content down. */
  onRefresh?: () => Promise<unknown>;
  className?: string;
  /** Fills a tablet: products do, but not what is read or filled in. */
  isWide?: boolean;
  /** Is given the element that scrolls. */
  view?: RefObject<HTMLDivElement | null>;
  children: ReactNode;
}

/** A vertically scrolling column that fills its place. What is `position: sticky` in it stays in sight. */
export function ScrollView({ onRefresh, className, isWide, view: given, children }: Props) {
  const own = useRef<HTMLDivElement>(null);
  const view = given ?? own;
  return (
    <div ref={view} className={[styles.view, className].join(" ")}>
      {onRefresh && <RefreshControl view={view} onRefresh={onRefresh} />}
      <div className={isWide ? styles.content : styles.readable}>{children}</div>
    </div>
  );
}

/** The scroll view that an element stands in. */
export function scrollerOf(element: Element): Element | null {
  return element.closest(`.${styles.view}`);
}
