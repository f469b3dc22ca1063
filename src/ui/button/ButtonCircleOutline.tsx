import type { ReactNode } from "react";
import styles from "./ButtonCircleOutline.module.css";

interface Props {
  onPress: () => void;
  icon: ReactNode;
  /** What the icon says, for those who can't see it. */
  label: string;
  borderColor: string;
}

/** An icon in a thin ring. */
export function ButtonCircleOutline({ onPress, icon, label, borderColor }: Props) {
  return (
    <button type="button" className={styles.button} aria-label={label} onClick={onPress}>
      <span style={{ borderColor }}>{icon}</span>
    </button>
  );
}
