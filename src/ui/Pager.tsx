import { Children, type HTMLAttributes, type ReactNode, useLayoutEffect, useRef, useState } from "react";
import styles from "./Pager.module.css";
import { useFirstFrame } from "./useFirstFrame";

interface Props {
  /** One for each page. */
  children: ReactNode;
  /** The page to show. */
  index: number;
  /** Runs when a swipe brings another page. */
  onSelect: (index: number) => void;
  canSwipe?: boolean;
  /** Whether the first page follows the last one. */
  isEndless?: boolean;
  /** Whether a page is made when it first comes into sight, and not before. It then stays as it is left. */
  isLazy?: boolean;
  /** What the element of a page is given besides. */
  pageProps?: (index: number) => HTMLAttributes<HTMLElement>;
  className?: string;
}

/** How often the pages of an endless pager have a place. Nobody swipes through half of them without a rest. */
const ROUNDS = 5;

/**
 * Pages side by side, one of them in sight. The browser itself moves them from place to place, so that a swipe is
 * smooth on a busy phone too.
 */
export function Pager(props: Props) {
  const { index, onSelect, canSwipe = true, isLazy = false, pageProps, className } = props;
  const pages = Children.toArray(props.children);
  const count = pages.length;
  const isEndless = props.isEndless === true && count > 1;
  const strip = useRef<HTMLDivElement>(null);
  /** The place that the strip shows, or scrolls to by itself. */
  const place = useRef(0);
  /** Whether it is still on the way there. */
  const isOnTheWay = useRef(false);
  const [made, setMade] = useState<number[]>([]);
  const isFirstFrame = useFirstFrame();
  if (!made.includes(index)) setMade([...made, index]);

  const scrollTo = (target: number, behavior: ScrollBehavior) => {
    place.current = target;
    strip.current?.scrollTo({ left: target * strip.current.clientWidth, behavior });
  };
  /** Takes an endless strip that has come to rest back to its middle, which looks the same. */
  const rest = () => {
    if (!isEndless || !isAt(place.current, strip.current)) return;
    scrollTo(Math.floor(ROUNDS / 2) * count + (place.current % count), "instant");
    arrange(strip.current, count);
  };
  useLayoutEffect(() => {
    if (isFirstFrame) return;
    let way = index - (place.current % count);
    if (isEndless && Math.abs(way) > count / 2) way -= Math.sign(way) * count;
    if (isEndless && way === -count / 2) way = count / 2;
    // A swipe brought the page, and may already be on the way to the next.
    if (way === 0) return rest();
    isOnTheWay.current = true;
    const isNear = canSwipe && made.length > 1 && Math.abs(way) === 1;
    scrollTo(place.current + way, isNear ? "smooth" : "instant");
  }, [index, count, isEndless, canSwipe, made.length, isFirstFrame]);

  const follow = () => {
    const position = positionOf(strip.current);
    if (isEndless) arrange(strip.current, count);
    const inSight = [Math.floor(position), Math.ceil(position)].map(it => it % count);
    if (inSight.some(page => !made.includes(page))) setMade([...made, ...inSight]);
    if (isOnTheWay.current) {
      isOnTheWay.current = !isAt(place.current, strip.current);
      return;
    }
    if (place.current === Math.round(position)) return;
    place.current = Math.round(position);
    onSelect(place.current % count);
  };
  const takeOver = () => {
    isOnTheWay.current = false;
  };

  return (
    <div
      ref={strip}
      className={[styles.strip, canSwipe && styles.swiped, className].join(" ")}
      onScroll={follow}
      onScrollEnd={rest}
      onTouchStart={takeOver}
      onWheel={takeOver}
    >
      {pages.map((page, i) => (
        <div
          key={i}
          {...pageProps?.(i)}
          className={styles.page}
          style={{ gridColumn: i + 1 }}
          inert={i !== index}
        >
          {(!isLazy || (!isFirstFrame && made.includes(i))) && page}
        </div>
      ))}
      {Array.from({ length: isEndless ? ROUNDS * count : count }, (_, i) => (
        <i key={i} className={styles.place} style={{ gridColumn: i + 1 }} />
      ))}
    </div>
  );
}

/** How many places lie left of what is in sight. */
function positionOf(strip: HTMLElement | null): number {
  return strip?.clientWidth ? strip.scrollLeft / strip.clientWidth : 0;
}

function isAt(place: number, strip: HTMLElement | null): boolean {
  return Math.abs(positionOf(strip) - place) < 0.01;
}

/** Puts each page of an endless strip where it is nearest to what is in sight. */
function arrange(strip: HTMLElement | null, count: number) {
  const position = positionOf(strip);
  for (let i = 0; i < count; i++) {
    const page = strip?.children[i] as HTMLElement | undefined;
    const round = Math.round((position - i) / count);
    page?.style.setProperty("translate", `${round * count * 100}%`);
  }
}
