import useEmblaCarousel from "embla-carousel-react";
import { Children, type ReactNode, useEffect, useEffectEvent, useState } from "react";
import styles from "./Carousel.module.css";

interface Props {
  /** One for each slide. */
  children: ReactNode;
  /** What assistive technology calls it. */
  label: string;
  /** Whether the first slide follows the last one. */
  isEndless?: boolean;
  /** Milliseconds after which it slides on by itself. */
  interval?: number;
  /** Whether dots over its lower edge tell which of several slides is in sight. */
  hasDots?: boolean;
  onSelect?: (index: number) => void;
  /** May set the colours of the dots, `--dot` and `--dot-current`. */
  className?: string;
}

/** Slides as wide as their place, one at a time. A swipe leads from one to the next. */
export function Carousel(props: Props) {
  const { label, isEndless = false, interval, hasDots = true, className = "" } = props;
  const slides = Children.toArray(props.children);
  const isMany = slides.length > 1;
  const [frame, carousel] = useEmblaCarousel({ loop: isEndless && isMany });
  const [current, setCurrent] = useState(0);

  const select = useEffectEvent((index: number) => {
    if (index === current) return;
    setCurrent(index);
    props.onSelect?.(index);
  });
  useEffect(() => {
    if (!carousel) return;
    const follow = () => select(carousel.selectedScrollSnap());
    carousel.on("select", follow).on("reInit", follow);
    return () => void carousel.off("select", follow).off("reInit", follow);
  }, [carousel]);

  // The time begins anew with every slide.
  useEffect(() => {
    if (!carousel || !interval || matchMedia("(prefers-reduced-motion)").matches) return;
    const slideOn = () => {
      const isHeld = carousel.internalEngine().dragHandler.pointerDown();
      if (isHeld || !carousel.rootNode().checkVisibility({ visibilityProperty: true })) return;
      if (carousel.canScrollNext()) carousel.scrollNext();
      else carousel.scrollTo(0);
    };
    const timer = setInterval(slideOn, interval);
    return () => clearInterval(timer);
  }, [carousel, interval, current]);

  return (
    <section className={`${styles.carousel} ${className}`} aria-roledescription="carousel" aria-label={label}>
      <div ref={frame} className={styles.frame}>
        <div className={styles.strip}>
          {slides.map((slide, i) => (
            <div key={i} className={styles.slide}>
              {slide}
            </div>
          ))}
        </div>
      </div>
      {hasDots && isMany && (
        <div className={styles.dots}>
          {slides.map((_, i) => (
            <span key={i} data-current={i === current || undefined} />
          ))}
        </div>
      )}
    </section>
  );
}
