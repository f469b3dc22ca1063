import type { ReactNode } from "react";
import styles from "./CheckRow.module.css";

interface Props {
  checked: boolean;
  onChange: (checked: boolean) => void;
  disabled?: boolean;
  /** What is agreed to. It may hold buttons, which lead to the whole text. */
  children: ReactNode;
}

/** A box to tick, with the words that belong to it. */
export function CheckRow({ checked, onChange, disabled, children }: Props) {
  return (
    <label className={styles.row}>
      <input
        type="checkbox"
        checked={checked}
        disabled={disabled}
        onChange={({ target }) => onChange(target.checked)}
      />
      <span>{children}</span>
    </label>
  );
}
