import type { ReactNode } from "react";
import styles from "./PrimaryButton.module.css";

interface Props {
  children: ReactNode;
  /** Without it, the button submits the form that it stands in. */
  onPress?: () => void;
  disabled?: boolean;
}

/** The button that takes a form or a page its one step further. */
export function PrimaryButton({ children, onPress, disabled }: Props) {
  return (
    <button
      type={onPress ? "button" : "submit"}
      className={styles.button}
      disabled={disabled}
      onClick={onPress}
    >
      {children}
    </button>
  );
}
