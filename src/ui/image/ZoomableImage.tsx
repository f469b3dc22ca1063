import { useEffect, useRef, useState } from "react";
import { Indicator } from "../Indicator";
import { absoluteImageAddress } from "./imageAddress";
import { NoImage } from "./NoImage";
import styles from "./ZoomableImage.module.css";

const LARGEST = 4;

/** A picture that fits its place until two fingers enlarge it. One finger then moves it. */
export function ZoomableImage({ image, alt }: { image: string; alt: string }) {
  const [status, setStatus] = useState<"loading" | "loaded" | "failed">("loading");
  const frame = useRef<HTMLDivElement>(null);
  useEffect(() => (frame.current ? listenToPinch(frame.current) : undefined), []);
  return (
    <div ref={frame} className={styles.frame}>
      {status === "loading" && (
        <span className={styles.spinner}>
          <Indicator />
        </span>
      )}
      {status === "failed" ? (
        <NoImage alt={alt} style={{ height: "100%" }} />
      ) : (
        <img
          className={styles.image}
          src={absoluteImageAddress(image)}
          alt={alt}
          loading="lazy"
          decoding="async"
          onLoad={() => setStatus("loaded")}
          onError={() => setStatus("failed")}
        />
      )}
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
