import styles from "./ProductName.module.css";

interface Props {
  children: string;
  isBold?: boolean;
  /** Whether a short name takes as much room as a long one. */
  isLevel?: boolean;
}

/** A product's name in two lines at most. */
export function ProductName({ children, isBold, isLevel }: Props) {
  return (
    <p className={isLevel ? styles.level : styles.name} style={{ fontWeight: isBold ? 700 : undefined }}>
      {children.trim()}
    </p>
  );
}
