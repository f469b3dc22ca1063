import { type ReactNode, useEffect, useRef } from "react";
import styles from "./Zoomable.module.css";

const LARGEST = 4;

/** A frame in which two fingers enlarge what has `--scale` in its size. One finger then moves it. */
export function Zoomable({ children }: { children: ReactNode }) {
  const frame = useRef<HTMLDivElement>(null);
  useEffect(() => (frame.current ? listenToPinch(frame.current) : undefined), []);
  return (
    <div ref={frame} className={styles.frame}>
      {children}
    </div>
  );
}

/** Enlarges what is in a frame, and scrolls so that what lies between the fingers stays there. */
function listenToPinch(frame: HTMLElement): () => void {
  let scale = 1;
  let distance = 0;
  const pinch = (event: TouchEvent) => {
    if (event.touches.length !== 2) return;
    // The browser would scroll meanwhile.
    event.preventDefault();
    const [one, other] = event.touches;
    const before = distance;
    distance = Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY);
    if (event.type === "touchstart") return;

    const { left, top } = frame.getBoundingClientRect();
    const x = (one.clientX + other.clientX) / 2 - left;
    const y = (one.clientY + other.clientY) / 2 - top;
    const next = Math.min(LARGEST, Math.max(1, (scale * distance) / before));
    const growth = next / scale;
    scale = next;
    const { scrollLeft, scrollTop } = frame;
    frame.style.setProperty("--scale", `${scale}`);
    frame.scrollTo((scrollLeft + x) * growth - x, (scrollTop + y) * growth - y);
  };
  frame.addEventListener("touchstart", pinch, { passive: false });
  frame.addEventListener("touchmove", pinch, { passive: false });
  return () => {
    frame.removeEventListener("touchstart", pinch);
    frame.removeEventListener("touchmove", pinch);
  };
}
