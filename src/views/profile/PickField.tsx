import type { ReactNode } from "react";
import styles from "./PickField.module.css";

interface Props {
  label: string;
  /** What was chosen. The label stands there until then. */
  value: string;
  icon: ReactNode;
  disabled?: boolean;
  onPress: () => void;
}

/** Looks like a field, and opens what its value is chosen in. */
export function PickField({ label, value, icon, disabled, onPress }: Props) {
  return (
    <button
      type="button"
      className={styles.field}
      aria-label={value ? `${label}: ${value}` : label}
      disabled={disabled}
      onClick={onPress}
    >
      <span data-empty={!value || undefined}>{value || label}</span>
      {icon}
    </button>
  );
}
