import { type ReactNode, useEffect, useState } from "react";
import styles from "./Indicator.module.css";

/** A circular spinner. */
export function Indicator({ radius = 15 }: { radius?: number }) {
  return (
    <span
      className={styles.spinner}
      style={{ width: radius * 2, height: radius * 2 }}
      role="progressbar"
      aria-label="…"
    />
  );
}

/** Shows something only when what the shopper waits for takes long. */
export function Late({ children }: { children: ReactNode }) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), 400);
    return () => clearTimeout(timer);
  }, []);
  return isLate && children;
}

/** Stands in for a page whose code is still loading. */
export function PageSpinner() {
  return (
    <div className={styles.page}>
      <Late>
        <Indicator />
      </Late>
    </div>
  );
}
