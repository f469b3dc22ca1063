import styles from "./MySeparator.module.css";

interface Props {
  height?: number;
  color: string;
}

/** A dashed line across the whole width. */
export function MySeparator({ height = 1, color }: Props) {
  return <div className={styles.line} style={{ height, color }} />;
}
