/*
 * Wraps a controlled checkbox in a label, so that a tap on the words toggles it too.
 */
import type { ReactNode } from "react";
import styles from "./SwitchRow.module.css";

interface Props {
  checked: boolean;
  /**
   * Gets the wished state; the switch shows it once the parent passes it back as checked.
   */
  onChange: (checked: boolean) => void;
  disabled?: boolean;
  children: ReactNode;
}

/** Turns something on or off. */
export function SwitchRow({ checked, onChange, disabled, children }: Props) {
  return (
    <label className={styles.row}>
      <span>{children}</span>
      <input
        type="checkbox"
        role="switch"
        aria-checked={checked}
        checked={checked}
        disabled={disabled}
        onChange={({ target }) => onChange(target.checked)}
      />
    </label>
  );
}
