import type { ReactNode } from "react";
import styles from "./ButtonCircleIcon.module.css";

interface Props {
  onPress: () => void;
  icon: ReactNode;
  /** What the icon says, for those who can't see it. */
  label: string;
  size?: number;
  background?: string;
}

/** A small disc with an icon, which can be hit beside it too. */
export function ButtonCircleIcon({ onPress, icon, label, size = 26, background = "var(--surface)" }: Props) {
  return (
    <button
      type="button"
      className={styles.button}
      style={{ width: size, height: size, background }}
      aria-label={label}
      onClick={onPress}
    >
      {icon}
    </button>
  );
}
