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

/** Stands in for a page whose code is still loading; shows only when that takes long. */
export function PageSpinner() {
  return (
    <div className={styles.page}>
      <Indicator />
    </div>
  );
}
