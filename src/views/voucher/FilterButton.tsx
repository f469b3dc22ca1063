import { ListFilter } from "lucide-react";
import type { ReactNode } from "react";
import styles from "./FilterButton.module.css";

interface Props {
  children: ReactNode;
  /** How many things narrow the list. */
  count?: number;
  onPress: () => void;
}

/** Stands over a list of vouchers, and opens what narrows or sorts it. */
export function FilterButton({ children, count = 0, onPress }: Props) {
  return (
    <button type="button" className={styles.button} onClick={onPress}>
      <ListFilter size={20} /> {children} {count > 0 && <b>{count}</b>}
    </button>
  );
}
