import { Children, type ReactNode, useLayoutEffect, useRef, useState } from "react";
import { useFirstFrame } from "~/ui/useFirstFrame";
import styles from "./TabPages.module.css";
import { pageId, tabId, useTabs } from "./tabsContext";

interface Props {
  /** Whether the shopper may swipe from page to page. */
  swipe?: boolean;
  /** One page for each tab. */
  children: ReactNode;
}

/** The pages of the tabs. A page is made when it first comes into sight and then stays as it is left. */
export function TabPages({ swipe = true, children }: Props) {
  const { id, index, select } = useTabs();
  const frame = useRef<HTMLDivElement>(null);
  /** The page that the frame shows, or scrolls to by itself. */
  const shown = useRef(0);
  /** Whether it is still on the way there. */
  const isOnTheWay = useRef(false);
  const [made, setMade] = useState<number[]>([]);
  const isFirstFrame = useFirstFrame();
  if (!made.includes(index)) setMade([...made, index]);

  useLayoutEffect(() => {
    // A swipe brought the page, and may already be on the way to the next.
    if (isFirstFrame || shown.current === index) return;
    const isNear = swipe && made.length > 1 && Math.abs(shown.current - index) <= 1;
    shown.current = index;
    isOnTheWay.current = true;
    const left = index * (frame.current?.clientWidth ?? 0);
    frame.current?.scrollTo({ left, behavior: isNear ? "smooth" : "instant" });
  }, [index, swipe, made.length, isFirstFrame]);

  const follow = () => {
    const position = positionOf(frame.current);
    const inSight = [Math.floor(position), Math.ceil(position)].filter(page => !made.includes(page));
    if (inSight.length > 0) setMade([...made, ...inSight]);
    if (isOnTheWay.current) {
      isOnTheWay.current = Math.abs(position - shown.current) >= 0.01;
      return;
    }
    if (shown.current === Math.round(position)) return;
    shown.current = Math.round(position);
    select(shown.current);
  };
  const takeOver = () => {
    isOnTheWay.current = false;
  };

  return (
    <div
      ref={frame}
      className={[styles.frame, swipe && styles.swiped].join(" ")}
      onScroll={follow}
      onTouchStart={takeOver}
      onWheel={takeOver}
    >
      {Children.map(children, (page, i) => (
        <div
          role="tabpanel"
          id={pageId(id, i)}
          aria-labelledby={tabId(id, i)}
          inert={i !== index}
          className={styles.page}
        >
          {!isFirstFrame && made.includes(i) && page}
        </div>
      ))}
    </div>
  );
}

/** How many pages lie left of what is in sight. */
function positionOf(frame: HTMLElement | null): number {
  return frame?.clientWidth ? frame.scrollLeft / frame.clientWidth : 0;
}
