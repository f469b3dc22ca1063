import styles from "./Placeholder.module.css";

/** Keeps the place of a few lines that are still on their way. */
export function Placeholder({ rows }: { rows: number }) {
  return (
    <div className={styles.rows} role="progressbar" aria-label="…">
      {Array.from({ length: rows }, (_, i) => (
        <span key={i} />
      ))}
    </div>
  );
}
