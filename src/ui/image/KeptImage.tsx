import { Shapes } from "lucide-react";
import { useEffect, useRef, useState } from "react";
import { imageCache } from "./ImageCache";
import styles from "./KeptImage.module.css";
import { whenNear } from "./whenNear";

/** Loads a picture when it comes near the screen, and keeps it on the device. */
export function KeptImage({ address }: { address: string }) {
  const placeholder = useRef<HTMLSpanElement>(null);
  const [sources] = useState(() => imageCache.sources(address));
  /** Nothing while the picture is far from the screen, null when it can't be had anywhere. */
  const [source, setSource] = useState<string | null>();
  const [isLoaded, setIsLoaded] = useState(false);

  const tryNext = async () => setSource((await sources.next()).value ?? null);
  const show = () => {
    setIsLoaded(true);
    imageCache.keep(address);
  };
  useEffect(() => (placeholder.current ? whenNear(placeholder.current, tryNext) : undefined), []);

  if (source === null) return <Shapes />;
  return (
    <>
      {!isLoaded && <span ref={placeholder} className={styles.placeholder} data-loading={!!source} />}
      {source && (
        <img className={styles.image} src={source} alt="" decoding="async" onLoad={show} onError={tryNext} />
      )}
    </>
  );
}
