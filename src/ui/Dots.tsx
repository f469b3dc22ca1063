import styles from "./Dots.module.css";

interface Props {
  count: number;
  current: number;
  /** May set the colours, `--dot` and `--dot-current`, as well as `--dot-size` and `--dot-gap`. */
  className?: string;
}

/** A dot for each page of what is shown page by page. */
export function Dots({ count, current, className = "" }: Props) {
  return (
    <div className={`${styles.dots} ${className}`}>
      {Array.from({ length: count }, (_, i) => (
        <span key={i} data-current={i === current || undefined} />
      ))}
    </div>
  );
}
