import { type CSSProperties, useEffect, useRef, useState } from "react";
import { read } from "~/core/read";
import { ImageCache } from "./ImageCache";
import styles from "./KeptImage.module.css";
import { MissedImage } from "./NoImage";
import { whenNear } from "./whenNear";

/** Milliseconds after which a picture counts as slow. */
const SLOW = 300;

/**
 * Loads a picture when it comes near the screen, and keeps it on the device. Its element stands there from the start,
 * so that nothing around it moves; the placeholder shows in it only when the picture is slow to come. Thousands of these
 * are cheap.
 */
export function KeptImage({ address, alt, style }: { address: string; alt: string; style: CSSProperties }) {
  const imageCache = read(ImageCache);
  const element = useRef<HTMLImageElement>(null);
  const [sources, setSources] = useState(() => imageCache.sources(address));
  /** Nothing until the picture is near the screen and its place known, null when it can't be had anywhere. */
  const [source, setSource] = useState<string | null | undefined>(() => imageCache.seen.get(address));
  const [isSlow, setIsSlow] = useState(false);
  const patience = useRef<ReturnType<typeof setTimeout>>(undefined);

  const tryNext = async (places = sources) => {
    clearTimeout(patience.current);
    patience.current = setTimeout(() => setIsSlow(true), SLOW);
    // A browser marks a picture that failed; nothing is shown until the next place is known.
    setSource(undefined);
    let next = await places.next();
    // The place that has just failed wouldn't be asked again.
    if (next.value === source) next = await places.next();
    setSource(next.value ?? null);
  };
  const tryAgain = () => {
    const places = imageCache.sources(address);
    setSources(places);
    void tryNext(places);
  };
  const show = () => {
    clearTimeout(patience.current);
    setIsSlow(false);
    if (source) void imageCache.keep(address, source);
  };
  useEffect(() => {
    if (!element.current || source) return;
    const leave = whenNear(element.current, () => tryNext());
    return () => {
      leave();
      clearTimeout(patience.current);
    };
  }, []);

  if (source === null) return <MissedImage alt={alt} style={style} onRetry={tryAgain} />;
  return (
    <img
      ref={element}
      className={isSlow ? styles.slow : styles.image}
      style={style}
      src={source}
      alt={alt}
      decoding="async"
      onLoad={show}
      onError={() => tryNext()}
    />
  );
}
