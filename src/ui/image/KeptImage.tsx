import { type CSSProperties, useEffect, useRef, useState } from "react";
import { imageCache } from "./ImageCache";
import styles from "./KeptImage.module.css";
import { NoImage } from "./NoImage";
import { whenNear } from "./whenNear";

/** It has no size of its own, so that it fits any place in the way that is the picture's. */
const PLACEHOLDER = "/assets/images/ui/zu_place_holder.svg";

/**
 * Loads a picture when it comes near the screen, and keeps it on the device. Until it is there, the placeholder
 * stands in the same element: thousands of these are cheap, and nothing around them moves.
 */
export function KeptImage({ address, alt, style }: { address: string; alt: string; style: CSSProperties }) {
  const element = useRef<HTMLImageElement>(null);
  const [sources] = useState(() => imageCache.sources(address));
  /** Nothing until the picture is near the screen and its place known, null when it can't be had anywhere. */
  const [source, setSource] = useState<string | null | undefined>(() => imageCache.seen.get(address));
  const [isLoaded, setIsLoaded] = useState(source !== undefined);

  const tryNext = async () => {
    // A browser marks a picture that failed; the placeholder stands in until the next place is known.
    setSource(undefined);
    setIsLoaded(false);
    setSource((await sources.next()).value ?? null);
  };
  const show = () => {
    setIsLoaded(true);
    if (source) void imageCache.keep(address, source);
  };
  useEffect(() => (element.current && !source ? whenNear(element.current, tryNext) : undefined), []);

  if (source === null) return <NoImage alt={alt} style={style} />;
  return (
    <img
      ref={element}
      className={source && !isLoaded ? styles.loading : styles.image}
      style={style}
      src={source ?? PLACEHOLDER}
      alt={alt}
      decoding={isLoaded ? "sync" : "async"}
      onLoad={source ? show : undefined}
      onError={source ? tryNext : undefined}
    />
  );
}
