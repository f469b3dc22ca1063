import type { ReactNode } from "react";
import styles from "./LinkButton.module.css";

interface Props {
  children: ReactNode;
  onPress: () => unknown;
  /** Whether the field that is typed in keeps the focus, and the phone its keyboard. */
  keepsFocus?: boolean;
}

/** A way beside the main one. It stands between the fields of a form, or at the end of a sentence. */
export function LinkButton({ children, onPress, keepsFocus }: Props) {
  return (
    <button
      type="button"
      className={styles.link}
      onMouseDown={keepsFocus ? event => event.preventDefault() : undefined}
      onClick={onPress}
    >
      {children}
    </button>
  );
}
