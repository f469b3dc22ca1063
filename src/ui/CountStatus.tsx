import styles from "./CountStatus.module.css";

/** A small red pill with a count, at the corner of what it counts. */
export function CountStatus({ text }: { text: string }) {
  return <span className={styles.pill}>{text}</span>;
}
