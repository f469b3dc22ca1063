import type { CSSProperties, ReactNode } from "react";
import styles from "./RedButton.module.css";

interface Props {
  children: ReactNode;
  /** Without it the button is pale and can't be pressed. */
  onPress?: () => void;
  /** The CSS padding. */
  padding?: CSSProperties["padding"];
  height?: number;
  /** The corner radius. */
  radius?: number;
}

/** The main button of the shop's screens. */
export function RedButton({ children, onPress, padding = "0 15px", height = 45, radius = 6 }: Props) {
  return (
    <button
      type="button"
      className={styles.button}
      style={{ padding, minHeight: height, borderRadius: radius }}
      disabled={!onPress}
      onClick={onPress}
    >
      {children}
    </button>
  );
}
