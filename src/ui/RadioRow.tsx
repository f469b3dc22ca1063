import type { ReactNode } from "react";
import { RadioMark } from "./RadioMark";
import styles from "./RadioRow.module.css";

interface Props {
  isChosen: boolean;
  onPress: () => void;
  disabled?: boolean;
  /** Names the choice. */
  children: ReactNode;
  /** Belongs to the choice, and stands below it. */
  detail?: ReactNode;
}

/** One of a few choices of which one holds. */
export function RadioRow({ isChosen, onPress, disabled, children, detail }: Props) {
  return (
    <div className={styles.row}>
      <button
        type="button"
        aria-pressed={isChosen}
        disabled={disabled}
        className={styles.choice}
        onClick={onPress}
      >
        <RadioMark isChosen={isChosen} />
        <span className={styles.name}>{children}</span>
      </button>
      {detail && <div className={styles.detail}>{detail}</div>}
    </div>
  );
}
