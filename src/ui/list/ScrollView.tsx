import { type ReactNode, useRef } from "react";
import { RefreshControl } from "./RefreshControl";
import styles from "./ScrollView.module.css";

interface Props {
  /** Loads anew what is shown. Runs when the shopper pulls the content down. */
  onRefresh?: () => Promise<unknown>;
  className?: string;
  children: ReactNode;
}

/** A vertically scrolling column that fills its place. What is `position: sticky` in it stays in sight. */
export function ScrollView({ onRefresh, className, children }: Props) {
  const view = useRef<HTMLDivElement>(null);
  return (
    <div ref={view} className={[styles.view, className].join(" ")}>
      {onRefresh && <RefreshControl view={view} onRefresh={onRefresh} />}
      <div className={styles.content}>{children}</div>
    </div>
  );
}

/** The scroll view that an element stands in. */
export function scrollerOf(element: Element): Element | null {
  return element.closest(`.${styles.view}`);
}
