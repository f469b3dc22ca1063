/*
 * Shows one picture inside Zoomable and lets its load and error events decide what stands there: a
 * spinner over the loading picture, the picture alone, or a placeholder that can ask for a retry.
 */
import { useState } from "react";
import { Indicator } from "../Indicator";
import { Zoomable } from "../Zoomable";
import { absoluteImageAddress } from "./imageAddress";
import { MissedImage } from "./NoImage";
import styles from "./ZoomableImage.module.css";

/** A picture that fits its place until two fingers enlarge it. One finger then moves it. */
export function ZoomableImage({ image, alt }: { image: string; alt: string }) {
  // "failed" takes the img out of the tree. A retry sets "loading" again, which mounts a new
  // element and so requests the picture once more.
  const [status, setStatus] = useState<"loading" | "loaded" | "failed">("loading");
  return (
    <Zoomable>
      {status === "loading" && (
        <span className={styles.spinner}>
          <Indicator />
        </span>
      )}
      {status === "failed" ? (
        <MissedImage alt={alt} style={{ height: "100%" }} onRetry={() => setStatus("loading")} />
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
    </Zoomable>
  );
}
