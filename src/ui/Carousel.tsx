import {
  Children,
  type ReactNode,
  type TouchEvent,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from "react";
import styles from "./Carousel.module.css";
import { Dots } from "./Dots";
import { Pager } from "./Pager";

interface Props {
  /** One for each slide. */
  children: ReactNode;
  /** What assistive technology calls it. */
  label: string;
  /** Whether the first slide follows the last one. */
  isEndless?: boolean;
  /** Milliseconds after which it slides on by itself. */
  interval?: number;
  onSelect?: (index: number) => void;
  /** May lift the dots off the lower edge, `--dots-bottom`. */
  className?: string;
}

/** Slides as wide as their place, one at a time. A swipe leads from one to the next. */
export function Carousel(props: Props) {
  const { children, label, isEndless, interval, className = "" } = props;
  const count = Children.count(children);
  const section = useRef<HTMLElement>(null);
  const isHeld = useRef(false);
  const [selected, setSelected] = useState(0);
  // There may be fewer than before.
  const current = Math.max(0, Math.min(selected, count - 1));
  const select = (index: number) => {
    setSelected(index);
    props.onSelect?.(index);
  };

  const slideOn = useEffectEvent(() => {
    const isSeen = section.current?.checkVisibility({ visibilityProperty: true });
    if (isSeen && !isHeld.current && count > 1) select((current + 1) % count);
  });
  // The time begins anew with every slide.
  useEffect(() => {
    if (!interval || matchMedia("(prefers-reduced-motion)").matches) return;
    const timer = setInterval(slideOn, interval);
    return () => clearInterval(timer);
  }, [interval, current]);

  const hold = ({ touches }: TouchEvent) => {
    isHeld.current = touches.length > 0;
  };
  return (
    <section
      ref={section}
      className={`${styles.carousel} ${className}`}
      aria-roledescription="carousel"
      aria-label={label}
      onTouchStart={hold}
      onTouchEnd={hold}
      onTouchCancel={hold}
    >
      <Pager index={current} onSelect={select} isEndless={isEndless}>
        {children}
      </Pager>
      {count > 1 && <Dots count={count} current={current} className={styles.dots} />}
    </section>
  );
}
